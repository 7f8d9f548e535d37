namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>A hit, before the target's defences.</summary>
/// <param name="damageByHpPercent">More damage: percent of the target's maximum health.</param>
/// <param name="damageClass">Targets may be weak to it.</param>
/// <param name="defPenetrationRate">Percent chance that the hit ignores defence.</param>
/// <param name="defPenetrationPowerRate">Percent of the defence that it then ignores.</param>
/// <param name="positionContact">Where it landed.</param>
public readonly record struct DamageInfo(
    float trueDamage, float damageByHpPercent, WMGunType damageClass, KilledBy killedBy = KilledBy.Other, DamageType damageType = DamageType.Normal,
    float defPenetrationRate = 0, float defPenetrationPowerRate = 0, Vector3 positionContact = default);
