namespace Drellix.Game.Definitions.Equipment;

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

/// <summary>A passive of a vehicle with its level now and next.</summary>
public sealed class SkillNodeData : Data
{
    public int vehicleID;
    public int passiveID;
    public int currentLv;
    public int nextLv;
}
