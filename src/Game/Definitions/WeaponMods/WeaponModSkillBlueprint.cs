namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>
/// What a gun fires and what its bullets do: by vehicle for the guns themselves, by skill for the weapon mods fitted to them.
/// </summary>
[BlueprintReader("WeaponModSkill", "BuiltInWeaponModSkill")]
public sealed class WeaponModSkillBlueprint : GenericBlueprintByRow<int, WeaponModSkillRecord>;

public sealed class WeaponModSkillRecord : BulletModifierRecord
{
    /// <summary>The vehicle, or the skill of a weapon mod.</summary>
    public int ID { get; init; }

    /// <summary>The first one of a vehicle also gives its main bullet.</summary>
    [RowOf<WMShootStrategyBlueprint>]
    public int[] ShootStrategies { get; init; }
}
