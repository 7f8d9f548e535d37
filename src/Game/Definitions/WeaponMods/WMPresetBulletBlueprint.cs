namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>Bullets that contact modifiers spawn.</summary>
[BlueprintReader("WMPresetBullet")]
public sealed class WMPresetBulletBlueprint : GenericBlueprintByRow<int, WMPresetBulletRecord>;

public sealed class WMPresetBulletRecord
{
    public int ID { get; init; }

    [RowOf<WMStatModifierBlueprint>]
    public int[] BulletStats { get; init; }

    [RowOf<WMTrajectoryModifierBlueprint>]
    public int[] BulletTrajectories { get; init; }

    [RowOf<WMContactModifierBlueprint>]
    public int[] BulletContacts { get; init; }

    public string BulletPath { get; init; }
}
