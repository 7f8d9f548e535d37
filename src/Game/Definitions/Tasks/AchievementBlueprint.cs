namespace Drellix.Game.Definitions.Tasks;

/// <summary>Achievements, each a ladder of tiers.</summary>
[BlueprintReader("Achievement"), CsvHeaderKey("ID")]
public sealed class AchievementBlueprint : GenericBlueprintByRow<int, AchievementRecord>;

public sealed class AchievementRecord : TaskRecord
{
    /// <summary>A format for the numbers of the current tier.</summary>
    [Term]
    public string Name { get; init; }

    public TaskProgressType ProgressType { get; init; }
    public AchievementLevelRecordCollection LevelRecords { get; init; }
}

public sealed class AchievementLevelRecordCollection : SubBlueprintByRow<int, AchievementLevelRecord>;

public sealed class AchievementLevelRecord
{
    /// <summary>The tier, from 0. For achievements of levels and hits also the level that the tier asks for.</summary>
    public int Level { get; init; }

    public int[] NameParams { get; init; }

    /// <summary>Below 1 there is no progress bar.</summary>
    public int MaxProgress { get; init; }

    [NotNegative] public ResourceRecord[] Rewards { get; init; }
    public int Points { get; init; }
}

/// <summary>What happens to the progress when a tier is claimed.</summary>
public enum TaskProgressType
{
    /// <summary>It carries over to the next tier.</summary>
    Continue = 0,

    /// <summary>It starts again at 0.</summary>
    Refresh = 1,
}
