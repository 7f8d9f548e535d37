namespace Drellix.Game.Definitions.Enemies;

/// <summary>Groups of enemies that march in formation against the factory.</summary>
[BlueprintReader("DefenseGroup")]
public sealed class DefenseGroupBlueprints : GenericBlueprintByRow<int, DefenseGroupRecord>;

public sealed class DefenseGroupRecord
{
    public int GroupID { get; init; }
    public int GroupPower { get; init; }
    public int GridWide { get; init; }
    public int GridLong { get; init; }
    public float WideUnitGap { get; init; }
    public float LongUnitGap { get; init; }
    public int NumberOfLead { get; init; }

    /// <summary>Extra gap behind the first row.</summary>
    public float LeadGap { get; init; }

    public float Speed { get; init; }
    public GroupSlotCollection SlotCollection { get; init; }
    public string Description { get; init; }
}

public sealed class GroupSlotCollection : SubBlueprintByRow<int, GroupSlotRecord>;

public sealed class GroupSlotRecord
{
    /// <summary>Place in the grid.</summary>
    public int SlotID { get; init; }

    /// <summary>Template of the enemy.</summary>
    [Template]
    public string EnemyName { get; init; }
}
