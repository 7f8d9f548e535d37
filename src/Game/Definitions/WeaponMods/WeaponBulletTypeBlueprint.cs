namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>The bullet type of each vehicle's gun, which picks the class in every list of scripts.</summary>
[BlueprintReader("WeaponBulletType")]
public sealed class WeaponBulletTypeBlueprint : GenericBlueprintByRow<int, WeaponBulletTypeRecord>;

public sealed class WeaponBulletTypeRecord
{
    [RowOf<PlayerVehicleBlueprint>]
    public int VehicleID { get; init; }

    public WMBulletType BulletType { get; init; }
}

public enum WMBulletType
{
    Projectile = 0,
    InstantRay = 1,
    ContinuousRay = 2,
}
