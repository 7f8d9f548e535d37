namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stands where it came out, and bursts when its time is over.</summary>
public sealed class ExplodeSpawnedBullet : EnemySpawnedBullet
{
    [Setting("World units.")] float _explodeRange = 1;

    public override void CustomShot() => VlyUtil.ShotBullet(this, 0, MAngle);

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (!IsTimeOver) return;
        BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
        ShowHit();
        PoolServices.DeSpawnBullet(this);
    }
}
