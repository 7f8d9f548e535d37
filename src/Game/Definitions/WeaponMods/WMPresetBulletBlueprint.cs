/*
 * Pairs a bullet template with the inherited modifier lists, so that a spawned bullet has
 * modifiers of its own.
 */
namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>Bullets that contact modifiers spawn.</summary>
[BlueprintReader("WMPresetBullet")]
public sealed class WMPresetBulletBlueprint : GenericBlueprintByRow<int, WMPresetBulletRecord>;

public sealed class WMPresetBulletRecord : BulletModifierRecord
{
    public int ID { get; init; }

    [Template]
    public string BulletPath { get; init; }
}
