namespace Drellix.Game.Definitions.Progression;

/// <summary>The option stats that guns and drones can roll. An id is the number of its <see cref="PerkStatType"/>.</summary>
[BlueprintReader("Stats")]
public sealed class StatsBlueprint : GenericBlueprintByRow<int, StatsRecord>
{
    /// <summary>The best value that a stat can roll; 0 for one that does not exist.</summary>
    public int GetLastRollValues(int id) => TryGetValue(id, out var record) ? record.RollValues[^1] : 0;
}

public sealed class StatsRecord
{
    public int ID { get; init; }
    public string StatName { get; init; }

    /// <summary>Lowest first, at least one.</summary>
    [AtLeast(1)]
    public int[] RollValues { get; init; }

    public UnitType UnitType { get; init; }
}

/// <summary>How a value is shown.</summary>
public enum UnitType
{
    Flat = 0,
    FlatAdd = 1,
    FlatMinus = 2,
    Percent = 3,
    PercentAdd = 4,
    PercentMinus = 5,
}
