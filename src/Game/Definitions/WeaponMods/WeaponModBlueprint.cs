namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>The weapon mods that can be fitted to guns.</summary>
[BlueprintReader("WeaponMod")]
public sealed class WeaponModBlueprint : GenericBlueprintByRow<int, WeaponModRecord>;

public sealed class WeaponModRecord
{
    [RowOf<WMLevelSkillBlueprint>, RowOf<WMExtraSkillBlueprint>]
    public int ID { get; init; }

    /// <summary>The gun and its bullets use the first one.</summary>
    [RowOf<WeaponModSkillBlueprint>]
    [AtLeast(1)]
    public int[] SkillIDs { get; init; }

    public WMGunType GunType { get; init; }
}
