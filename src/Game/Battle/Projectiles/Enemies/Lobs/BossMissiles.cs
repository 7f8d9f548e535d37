namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts whatever of the squad stands where it lands.</summary>
public sealed class BossMissileBulletPhase21 : ACurveMissile
{
    protected override void Hurt() => BulletServices.DealExplodeDamage(_bullet.Position, MathF.Sqrt(_sqrtRange), _bulletDamage);
}

/// <summary>Hurts the vehicle on the field when its blast reaches that one's edge.</summary>
public sealed class BossMIssileBulletPhase22 : ACurveMissile
{
    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange) + GameServices.PlayerSize);
}
