namespace Drellix.Game.UI.Home.Cells;

// Rows that describe an item: its stats, skills and costs.

/// <summary>A rolled stat or a perk, its values ready to show.</summary>
public sealed class DataRollStat : Data
{
    public int index;
    public string value = "";
    public string minValue = "";
    public string maxValue = "";
    public bool isLock;
    public bool isAvailable;
    public bool isMax;
}

/// <summary>A skill of a weapon mod.</summary>
public sealed class ModSkillData : Data
{
    public int id;
    public int level;
}

/// <summary>A passive of a vehicle with its level now and next.</summary>
public sealed class SkillNodeData : Data
{
    public int vehicleID;
    public int passiveID;
    public int currentLv;
    public int nextLv;
}

public sealed class DataRequireResourceItem : Data
{
    public ResourceType type;
    public int itemId;
    public int currentAmount;
    public int requireAmount;

    public bool IsMet => currentAmount >= requireAmount;
}

public sealed class DataBonusStat : Data
{
    public BuffType type;
    public float amount;
}

public sealed class DataDescription : Data
{
    public string description = "";
}
