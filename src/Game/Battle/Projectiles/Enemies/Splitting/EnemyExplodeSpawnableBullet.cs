namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts at the first thing that it touches, if it splits there.</summary>
public sealed class EnemyExplodeSpawnableBullet : EnemySpawnableBullet
{
    [Setting("World units.")] float _explodeRange = 4;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (Splits(BulletSpawnedTime.OnTriggerPlayer))
        {
            ShowHit();
            BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
            SpawnBullet();
        }
        PoolServices.DeSpawnBullet(this);
    }
}
