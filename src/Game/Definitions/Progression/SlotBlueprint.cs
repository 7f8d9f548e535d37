namespace Drellix.Game.Definitions.Progression;

/// <summary>The squad's places for vehicles.</summary>
[BlueprintReader("Slot"), KeysFromZero]
public sealed class SlotBlueprint : GenericBlueprintByRow<int, SlotRecord>;

public sealed class SlotRecord
{
    public int ID { get; init; }

    /// <summary>Campaign level before which the slot cannot be unlocked.</summary>
    public int LevelRequire { get; init; }

    /// <summary>Campaign level from which unlocking is free.</summary>
    public int LevelUnlock { get; init; }

    /// <summary>Price before that.</summary>
    public int Cash { get; init; }

    public int NodeID { get; init; }
}
