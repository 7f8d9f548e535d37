namespace Drellix.Game.Definitions.HomeBase;

/// <summary>The facilities of the base, by <see cref="FacilityType"/>.</summary>
[BlueprintReader("Facility")]
public sealed class FacilityConfigBlueprint : GenericBlueprintByRow<int, FacilityData>;

public sealed class FacilityData
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }
    public FacilityLevelDataCollection LevelDataCollection { get; init; }
    public FacilityRankDataCollection RankDataCollection { get; init; }
    [Term]
    public string Description { get; init; }
}

public sealed class FacilityLevelDataCollection : SubBlueprintByRow<int, FacilityLevelData>;

public sealed class FacilityLevelData
{
    /// <summary>From 1.</summary>
    public int Level { get; init; }

    /// <summary>Stat points of the staff that reach it.</summary>
    public int PointForLevel { get; init; }
}

public sealed class FacilityRankDataCollection : SubBlueprintByRow<int, FacilityRankData>;

public sealed class FacilityRankData
{
    /// <summary>From 1 to the highest.</summary>
    public int Rank { get; init; }

    /// <summary>Room for staff.</summary>
    public int RankCapacity { get; init; }

    /// <summary>Cost of reaching this rank.</summary>
    public ResourceRecord[] RankResourceRequired { get; init; }

    /// <summary>Which model stands on the base.</summary>
    public int RankModel { get; init; }

    /// <summary>Seconds that it takes to reach this rank.</summary>
    public long TimeExpand { get; init; }
}
