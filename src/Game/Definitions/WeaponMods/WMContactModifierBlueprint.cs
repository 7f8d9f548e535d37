namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>What bullets do when they hit.</summary>
[BlueprintReader("WMContactModifier")]
public sealed class WMContactModifierBlueprint : GenericBlueprintByRow<int, WMContactModifierRecord>;

public sealed class WMContactModifierRecord
{
    public int ID { get; init; }
    public int Priority { get; init; }

    /// <summary>Class for each bullet type; the first serves those without one.</summary>
    [AtLeast(1)]
    [Script<AWMBulletContact>]
    public string[] Scripts { get; init; }

    public WMEffectType EffectType { get; init; }
    public WMStackType StackType { get; init; }
    public bool[] BoolArr { get; init; }
    public int[] IntArr { get; init; }
    public float[] FloatArr { get; init; }

    [RowOf<WMContactConditionBlueprint>]
    public int TriggerConditionID { get; init; }

    /// <summary>Visual effect at the point of contact; empty for none.</summary>
    [Template]
    public string OnContactEffect { get; init; }
}
