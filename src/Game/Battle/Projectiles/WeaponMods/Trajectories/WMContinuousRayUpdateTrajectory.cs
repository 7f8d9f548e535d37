namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stays with its barrel as long as it is shot again and there is a target. Its bullet is then only switched off.</summary>
public sealed class WMContinuousRayUpdateTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    PlayerShooterInfo? _info;
    Transform? _barrel;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _info = param.playerShooterInfo;
        _barrel = param.barrel;
    }

    public override void Redirect(Vector2 heading)
    {
    }

    protected override void Move(float deltaTime)
    {
        if (_barrel is not null) _moveTransform.Rotation = Heading.OfShot(_barrel.Forward);
        if (_info?.HasTarget == false) OnLifeEnd();
    }

    protected override void OnLifeEnd() => PoolServices.DeSpawnOrDisablePlayerBullet(_owner);
}
