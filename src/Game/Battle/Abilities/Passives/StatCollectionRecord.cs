namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// One number of an ability with its value at each level. Written Type:Description:UnitMeasure:value:value in a cell, so
/// neither text may hold a comma or a colon.
/// </summary>
public readonly record struct StatCollectionRecord(StatsAbilityEnum Type, string Description, string UnitMeasure, float[] BuffValues);
