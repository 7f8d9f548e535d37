namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stands where it was put, and hurts more or less than its table says. Whatever it touches uses it up, also on its way there.</summary>
public sealed class SpawnedTransitionStandBullet : StandBullet
{
    [Setting("Factor on its damage.")] float _damageMultiplier = 1;

    protected override void HitPlayer(Collider player) => BulletServices.DealDamageSingle(player, _damageMultiplier * _bulletDamage);
}
