namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies evenly, and hurts whatever of the squad stands where it lands.</summary>
public sealed class MissileBullet : ACurveMissile
{
    public MissileBullet() => _acceleration = 0;

    protected override void Hurt() => BulletServices.DealExplodeDamage(_bullet.Position, MathF.Sqrt(_sqrtRange), _bulletDamage);
}
