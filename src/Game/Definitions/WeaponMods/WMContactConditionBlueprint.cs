/*
 * Holds rows that pair a condition class with the integers it works on; a contact modifier names
 * its row through TriggerConditionID.
 */
namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>When a contact modifier takes effect.</summary>
[BlueprintReader("WMContactCondition")]
public sealed class WMContactConditionBlueprint : GenericBlueprintByRow<int, WMContactConditionRecord>;

public sealed class WMContactConditionRecord
{
    public int ID { get; init; }
    [Script<AWMContactCondition>]
    public string ConditionScript { get; init; }
    public int[] IntArr { get; init; }
}
