namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts whatever of the squad stands where it lands.</summary>
public sealed class BossMissileBulletPhase21 : ACurveMissile
{
    protected override void Hurt() => BulletServices.DealExplodeDamage(_bullet.Position, MathF.Sqrt(_sqrtRange), _bulletDamage);
}
