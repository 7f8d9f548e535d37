namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stands where it was put, and hurts more or less than its table says. One that is still on its way only disappears.</summary>
public sealed class SpawnedTransitionStandBullet : StandBullet
{
    [Setting("Factor on its damage.")] float _damageMultiplier = 1;

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.Object.Tag == "Player") BulletServices.DealDamageSingle(contact.Other, _damageMultiplier * _bulletDamage);
        if (!_despawnOnTrigger) return;
        if (_shooting) PoolServices.DeSpawnBullet(this);
        else _bullet?.Hide();
    }
}
