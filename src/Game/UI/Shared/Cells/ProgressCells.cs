namespace Drellix.Game.UI.Shared;

// Levels, ranks and pictures of the player.

public sealed class DataMissionLevel : Data
{
    public int index;
    public int star;
    public bool isLock;
    public int idLevel;
}

public sealed class AvatarData : DataSelect
{
    public int ID;
}

/// <summary>What an account level brings.</summary>
public sealed class LevelBonusData : Data
{
    public int level;
}

public sealed class VipScrollData : Data
{
    public int vipId;
    public int count = 1;
}
