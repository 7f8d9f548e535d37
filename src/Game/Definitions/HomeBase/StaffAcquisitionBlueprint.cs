namespace Drellix.Game.Definitions.HomeBase;

/// <summary>How new staff are rolled. Only row 0 counts.</summary>
[BlueprintReader("StaffAcquisition"), KeysFromZero]
public sealed class StaffAcquisitionBlueprint : GenericBlueprintByRow<int, StaffAcquisitionData>;

public sealed class StaffAcquisitionData
{
    public int ID { get; init; }

    /// <summary>Stat points from which each rank of staff begins.</summary>
    public int[] StatSeed { get; init; }

    public RankStaffSeedCollection RankStaffSeedCollection { get; init; }
}

public sealed class RankStaffSeedCollection : SubBlueprintByRow<int, RankStaffSeedData>;

public sealed class RankStaffSeedData
{
    public int RankPlayer { get; init; }

    /// <summary>Weight of each rank of staff.</summary>
    public float[] RankSeed { get; init; }

    /// <summary>Chance in percent of a passive.</summary>
    public float SkillRate { get; init; }

    public float GetTotalSeed() => RankSeed.Sum();
}
