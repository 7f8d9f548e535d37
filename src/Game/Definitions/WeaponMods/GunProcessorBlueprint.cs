namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>How the gun of each vehicle turns.</summary>
[BlueprintReader("GunProcessor")]
public sealed class GunProcessorBlueprint : GenericBlueprintByRow<int, GunProcessorRecord>;

public sealed class GunProcessorRecord
{
    /// <summary>The vehicle that carries the gun.</summary>
    [RowOf<PlayerVehicleBlueprint>]
    public int GunID { get; init; }

    public string RotateGunRig { get; init; }

    /// <summary>Class of the strategy that turns the gun.</summary>
    [Script<IWMRotateStrategy>]
    public string RotateStrategy { get; init; }

    public string MainGunBarrel { get; init; }
    public bool ApplySpeedRatio { get; init; }
    public float ShootAnimTime { get; init; }
    public float MinRestAnimationTime { get; init; }
}
