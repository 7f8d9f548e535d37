namespace Drellix.Game.Definitions.Legacy;

/// <summary>What a vehicle, gun or drone cost under the earlier equipment system. Negative prices stand for none.</summary>
public sealed class LegacyItemRecord
{
    public int ID { get; init; }
    public string Name { get; init; }
    public int PriceByCash { get; init; }
    public int PriceByCoin { get; init; }
    public LegacyLevelCollection LevelCollection { get; init; }

    public LegacyLevelRecord GetLevelRecord(int level) => LevelCollection[level];
}

[KeysFromZero]
public sealed class LegacyLevelCollection : SubBlueprintByRow<int, LegacyLevelRecord>;

public sealed class LegacyLevelRecord
{
    public int Level { get; init; }

    /// <summary>Cost of the next level.</summary>
    public int UpgradeByCash { get; init; }

    public int UpgradeByCoin { get; init; }
}
