namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>How bullets fly.</summary>
[BlueprintReader("WMTrajectoryModifier")]
public sealed class WMTrajectoryModifierBlueprint : GenericBlueprintByRow<int, WMTrajectoryModifierRecord>;

public sealed class WMTrajectoryModifierRecord
{
    public int ID { get; init; }
    public int Priority { get; init; }

    /// <summary>Class for each bullet type; the first serves those without one.</summary>
    [AtLeast(1)]
    [Script<AWMBulletTrajectory>]
    public string[] Scripts { get; init; }

    public float[] FloatArr { get; init; }
}
