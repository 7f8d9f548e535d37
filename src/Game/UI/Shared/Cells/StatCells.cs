namespace Drellix.Game.UI.Shared;

// Rows that describe an item: its stats, skills and costs.

/// <summary>A skill of a weapon mod.</summary>
public sealed class ModSkillData : Data
{
    /// <summary>Of an owned mod its map id, of one on sale the key of its table.</summary>
    public int id;

    /// <summary>-1 for the skill that can be upgraded, else the number of an extra skill.</summary>
    public int level;

    public static List<ModSkillData> List(int id, int extraSkills) =>
        [.. Enumerable.Range(-1, extraSkills + 1).Select(level => new ModSkillData { id = id, level = level })];
}

public sealed class DataRequireResourceItem : Data
{
    public ResourceType type;
    public int itemId;
    public int currentAmount;
    public int requireAmount;

    public bool IsMet => currentAmount >= requireAmount;
}

public sealed class DataDescription : Data
{
    public string description = "";
}
