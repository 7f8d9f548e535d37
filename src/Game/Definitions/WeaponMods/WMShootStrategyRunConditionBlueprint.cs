/*
 * Holds rows that pair a condition class with the float numbers it works on; a shoot strategy
 * names its row through RunConditionID.
 */
namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>When a shoot strategy may run.</summary>
[BlueprintReader("WMShootStrategyRunCondition")]
public sealed class WMShootStrategyRunConditionBlueprint : GenericBlueprintByRow<int, WMShootStrategyRunConditionRecord>;

public sealed class WMShootStrategyRunConditionRecord
{
    public int ID { get; init; }
    [Script<AWMShootStrategyCondition>]
    public string Script { get; init; }
    public float[] FloatArr { get; init; }
}
