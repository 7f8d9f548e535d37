namespace Drellix.Game.Definitions.Equipment;

/// <summary>The drones.</summary>
[BlueprintReader("PlayerDrones"), KeysFromZero]
public sealed class PlayerDroneBlueprint : GenericBlueprintByRow<int, PlayerDroneRecord>;

public sealed class PlayerDroneRecord : PerkRecord
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }
    public WMGunType DamageClass { get; init; }

    /// <summary>Option stats that every drone of this kind has.</summary>
    [RowOf<StatsBlueprint>]
    public int[] DefaultStats { get; init; }

    /// <summary>Option stats that a new drone may have.</summary>
    [RowOf<StatsBlueprint>]
    public int[] RollStats { get; init; }

    /// <summary>Their chances in percent.</summary>
    [OneFor(nameof(RollStats))]
    public int[] RollStatsRatio { get; init; }

    /// <summary>Option stats that can be unlocked later, in this order.</summary>
    [RowOf<StatsBlueprint>]
    public int[] UnlockRollStats { get; init; }

    [OneFor(nameof(UnlockRollStats))]
    public int[] UnlockRollStatsRatio { get; init; }

    [Term]
    public string PassiveDescription { get; init; }
    public ResourceRecord Price { get; init; }

    /// <summary>Shots a second.</summary>
    public float FireRate { get; init; }

    public int NoShots { get; init; }
    public float Speed { get; init; }

    /// <summary>Seconds that a bullet lives.</summary>
    public float LifeTime { get; init; }

    /// <summary>Percent.</summary>
    public float CritRate { get; init; }

    public float DPSMultiplier { get; init; }
    public PlayerDroneLevelCollection DroneLevelCollection { get; init; }

    public PlayerDroneLevelRecord GetLevelRecord(int level) => DroneLevelCollection[level];
}

[KeysFromZero]
public sealed class PlayerDroneLevelCollection : SubBlueprintByRow<int, PlayerDroneLevelRecord>;

public sealed class PlayerDroneLevelRecord
{
    public int Level { get; init; }

    /// <summary>Damage of a shot, before the roll of the drone's own damage.</summary>
    public float Damage { get; init; }

    /// <summary>Cost of the next level.</summary>
    public ResourceRecord UpgradeCost { get; init; }
}
