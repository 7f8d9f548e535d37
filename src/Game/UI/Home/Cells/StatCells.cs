namespace Drellix.Game.UI.Home.Cells;

// Rows that describe an item: its stats, skills and costs.

/// <summary>A skill of a weapon mod.</summary>
public sealed class ModSkillData : Data
{
    public int id;
    public int level;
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
