namespace Drellix.Game.Battle.Projectiles;

/// <summary>The hits of enemies: damage without class, chance or penetration.</summary>
public static class BulletServices
{
    public static void DealDamageSingle(Collider collider, float bulletDamage) =>
        collider.TryGetComponent<ICombat>()?.TakeDamage(new DamageInfo(bulletDamage, 0, WMGunType.Neutral));
}
