/*
 * Gives each weapon mod an inner table of extra levels, each with a text, a skill and the mod
 * level it requires. GetExtraLevelWithLevel turns a mod's level into an extra level. The other
 * getters take that extra level, not the mod's level, so a result of -1 must be caught before it
 * is passed on to them.
 */
namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>Extra skills that open as a weapon mod is levelled up.</summary>
[BlueprintReader("WeaponModExtraSkill")]
public sealed class WMExtraSkillBlueprint : GenericBlueprintByRow<int, VMExtraSkillRecord>
{
    /// <summary>The extra level that a mod of this level has reached; -1 for none yet.</summary>
    public int GetExtraLevelWithLevel(int ID, int level)
    {
        int reached = -1;
        foreach (var extra in this[ID].LevelCollection)
        {
            // The first row out of reach ends the count, so rows must stand in rising order. With
            // required levels 5, 10 and 20, level 12 passes two rows and gives 1, the key of the
            // second.
            if (extra.RequireLevel > level) break;
            reached++;
        }
        return reached;
    }

    public string GetDescription(int ID, int level) => LocalizationManager.GetTranslation(this[ID].GetLevelRecord(level).Description);

    public int GetExtraSkillID(int ID, int level) => this[ID].GetLevelRecord(level).SkillID;

    public int GetRequireLevel(int ID, int level) => this[ID].GetLevelRecord(level).RequireLevel;
}

public sealed class VMExtraSkillRecord
{
    [RowOf<WeaponModBlueprint>]
    public int WeaponModID { get; init; }

    public PlayerVMExtraSkillCollection LevelCollection { get; init; }

    public PlayerVMExtraSkillRecord GetLevelRecord(int level) => LevelCollection[level];
}

[KeysFromZero]
public sealed class PlayerVMExtraSkillCollection : SubBlueprintByRow<int, PlayerVMExtraSkillRecord>;

public sealed class PlayerVMExtraSkillRecord
{
    public int Level { get; init; }
    [Term]
    public string Description { get; init; }
    public int SkillID { get; init; }

    /// <summary>Rises from row to row.</summary>
    public int RequireLevel { get; init; }

    public string Note { get; init; }
}
