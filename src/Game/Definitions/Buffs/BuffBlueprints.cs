using Drellix.Game.Battle.Combat.BuffSystem;
using BuffType = Drellix.Game.Battle.Combat.BuffSystem.BuffType;

namespace Drellix.Game.Definitions.Buffs;

/// <summary>The buffs and debuffs of battles.</summary>
[BlueprintReader("Buff")]
public sealed class BuffBlueprints : GenericBlueprintByRow<int, BuffRecord>;

public sealed class BuffRecord
{
    public int ID { get; init; }
    public BuffType BuffType { get; init; }
    public string BuffName { get; init; }
    public BuffStackType StackType { get; init; }
    public float MaxStackCount { get; init; }
    public BuffActiveType ActiveType { get; init; }

    /// <summary>Must hold for a stack to be added.</summary>
    [RowOf<BuffConditionBlueprints>]
    public int AddConditionID { get; init; }

    /// <summary>Triggers the effects.</summary>
    public BuffEventType TriggerType { get; init; }

    /// <summary>The other buff and the stacks it must have reached, the other buff, or its kind, as the event asks.</summary>
    public int[] TriggerValues { get; init; }

    [RowOf<BuffConditionBlueprints>]
    public int TriggerConditionID { get; init; }

    public BuffEventType EndType { get; init; }

    /// <summary>As for the trigger.</summary>
    public int[] EndValues { get; init; }

    [RowOf<BuffConditionBlueprints>]
    public int EndConditionID { get; init; }

    /// <summary>Seconds; every added stack starts them anew.</summary>
    public float Duration { get; init; }

    /// <summary>Seconds between ticks of the effects; 0 or less for none.</summary>
    public float TickTime { get; init; }

    /// <summary>Seconds after the end before the buff can be added again.</summary>
    public float Cooldown { get; init; }

    [RowOf<BuffEffectBlueprints>]
    public int[] Effects { get; init; }

    public BuffLostStackType LostStackType { get; init; }
    public bool EndWhenSwap { get; init; }
    public bool DisplayBuffHUD { get; init; }
}
