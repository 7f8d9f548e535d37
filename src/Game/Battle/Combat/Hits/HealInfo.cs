namespace Drellix.Game.Battle.Combat.Hits;

/// <param name="flatHeal">Health points.</param>
/// <param name="percentageHeal">Percent of maximum health.</param>
/// <param name="healLostByPercent">Percent of the health that is missing.</param>
public readonly record struct HealInfo(float flatHeal, float percentageHeal, float healLostByPercent);
