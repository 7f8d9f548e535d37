namespace Drellix.Game.Battle.Projectiles;

/// <summary>Straight on until the bullet's time is over.</summary>
public sealed class WMLinearTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    float _lifeTimeCounter;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        _lifeTimeCounter = 0;
        _moveTransform.Place(param.startPosition, param.shootDirection);
    }

    public override void UpdateMove(float deltaTime)
    {
        _lifeTimeCounter += deltaTime;
        _moveTransform.Position += _moveTransform.Up * (_bulletStat.bulletSpeed * deltaTime);
        if (_lifeTimeCounter >= _bulletStat.lifeTime) PoolServices.DeSpawnPlayerBullet(_owner);
    }
}
