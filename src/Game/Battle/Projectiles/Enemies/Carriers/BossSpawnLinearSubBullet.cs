/*
 * Does not move by itself: BossSpawnLinearBullet sets its position in each step, and passes it
 * over once a touch has sent it back to the pool.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Is carried. Whatever it touches uses it up.</summary>
public sealed class BossSpawnLinearSubBullet : DrellixBullet
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        if (contact.Other.IsSquad()) BulletServices.DealDamageSingle(contact.Other, _bulletDamage);
        PoolServices.DeSpawnBullet(this);
    }
}
