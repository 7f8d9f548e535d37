/*
 * Gives weapon mod skills and preset bullets the same three lists of row keys, one into each table
 * of bullet modifiers.
 */
namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>The modifiers that bullets carry.</summary>
public abstract class BulletModifierRecord
{
    [RowOf<WMStatModifierBlueprint>]
    public int[] BulletStats { get; init; }

    [RowOf<WMTrajectoryModifierBlueprint>]
    public int[] BulletTrajectories { get; init; }

    [RowOf<WMContactModifierBlueprint>]
    public int[] BulletContacts { get; init; }
}
