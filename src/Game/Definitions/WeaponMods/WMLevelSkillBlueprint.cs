namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>The skill of each weapon mod, which is raised apart from the mod's level.</summary>
[BlueprintReader("WeaponModLevelSkill"), KeysFromZero]
public sealed class WMLevelSkillBlueprint : GenericBlueprintByRow<int, WMLevelSkillRecord>
{
    const int MaxPlaceholders = 3;

    public string GetName(int ID) => LocalizationManager.GetTranslation(this[ID].Name);

    public ResourceRecord GetResourceToUpgrade(int ID, int level) => this[ID].GetLevelRecord(level).RequireResource;

    /// <summary>The description with the values of a skill level; empty when it has more than the text can show.</summary>
    public string GetDescription(int ID, int level)
    {
        var values = this[ID].GetLevelRecord(level).FloatArr;
        if (values.Length is 0 or > MaxPlaceholders) return "";
        var texts = Array.ConvertAll(values, value => (object)Figures.Number(MathF.Abs(value), "F1"));
        return string.Format(Figures.Culture, LocalizationManager.GetTranslation(this[ID].Description), texts);
    }
}

public sealed class WMLevelSkillRecord
{
    [RowOf<WeaponModBlueprint>]
    public int WeaponModID { get; init; }

    [Term]
    public string Name { get; init; }

    /// <summary>Picks the picture.</summary>
    public WMEffectType EffectType { get; init; }

    public ResourceRecord Price { get; init; }

    /// <summary>A format for the values of a skill level.</summary>
    [Term]
    public string Description { get; init; }

    public PlayerWMLevelCollection LevelCollection { get; init; }

    public PlayerWMLevelSkillRecord GetLevelRecord(int level) => LevelCollection[level];
}

[KeysFromZero]
public sealed class PlayerWMLevelCollection : SubBlueprintByRow<int, PlayerWMLevelSkillRecord>;

public sealed class PlayerWMLevelSkillRecord
{
    public int Level { get; init; }

    /// <summary>Handed to the strategies and contact modifiers of the fitted mod.</summary>
    [AtLeast(1)]
    public float[] FloatArr { get; init; }

    /// <summary>Cost of the next skill level.</summary>
    public ResourceRecord RequireResource { get; init; }

    public string Note { get; init; }
}
