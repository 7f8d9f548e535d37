namespace Drellix.Game.Definitions.Legacy;

/// <summary>How vehicles evolve: their ranks, capacities and costs.</summary>
[BlueprintReader("LegacyEvolution"), KeysFromZero]
public sealed class LegacyEvoBlueprint : GenericBlueprintByRow<int, LegacyEvoRecord>
{
    /// <summary>The cost of evolving from a level; null when the vehicle or level does not exist.</summary>
    public ResourceRecord[]? GetItemRecords(int vehicleID, int evoLevel) =>
        TryGetValue(vehicleID, out var vehicle) && vehicle.EvoLevelCollection.TryGetValue(evoLevel, out var level) ? level.Resources : null;
}

public sealed class LegacyEvoRecord
{
    public int ID { get; init; }
    public string Name { get; init; }

    /// <summary>With a percent for each rank from the vehicle's first.</summary>
    public (BuffType Type, int AttackType, int[] Percents) PartyBuff { get; init; }

    public LegacyEvoLevelCollection EvoLevelCollection { get; init; }

    public BuffType GetPartyBuffType() => PartyBuff.Type;

    public int GetAttackType() => PartyBuff.AttackType;

    public int GetPartyBuffPercentAtRank(int rank) => PartyBuff.Percents[rank];

    public LegacyEvoLevelRecord GetLevelRecord(int level) => EvoLevelCollection[level];
}

[KeysFromZero]
public sealed class LegacyEvoLevelCollection : SubBlueprintByRow<int, LegacyEvoLevelRecord>;

public sealed class LegacyEvoLevelRecord
{
    public int EvoLevel { get; init; }

    /// <summary>Stars.</summary>
    public int EvoRank { get; init; }

    public int Capacity { get; init; }

    /// <summary>Cost of the next level.</summary>
    public ResourceRecord[] Resources { get; init; }
}
