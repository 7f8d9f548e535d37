namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>Changes of a bullet's stats.</summary>
[BlueprintReader("WMStatModifier")]
public sealed class WMStatModifierBlueprint : GenericBlueprintByRow<int, WMStatModifierRecord>;

public sealed class WMStatModifierRecord
{
    public int ID { get; init; }
    public int Priority { get; init; }

    /// <summary>Class for each bullet type; the first serves those without one.</summary>
    [AtLeast(1)]
    [Script<AWMBulletStatModifier>]
    public string[] Scripts { get; init; }

    public WMStatTypeModifierType Type { get; init; }
    public WMStackType StackType { get; init; }
    public WMStatTypeRunMode RunMode { get; init; }
    public float[] FloatArr { get; init; }
}

/// <summary>The stat of a bullet that a modifier changes.</summary>
public enum WMStatTypeModifierType
{
    Default = 0,
    Damage = 1,
    Speed = 2,
    Accelerate = 3,
    LifeTime = 4,
}

/// <summary>When a modifier applies.</summary>
public enum WMStatTypeRunMode
{
    OnShoot = 0,
    OnUpdate = 1,
    OnBoth = 2,
}
