namespace Drellix.Game.UI.Social;

/// <summary>What the card of a player shows.</summary>
public sealed class PlayerInfoModel
{
    public int Code;

    /// <summary>The player may change it: it is his own.</summary>
    public bool AllowOverrideData;

    public List<SlotInfoModel> Slots = [];

    public string? CountryCode;

    public string Name = "";

    public int AvatarID;

    public int AccountLevel;

    public int LevelStars;

    public int AchievementPoints;

    public int Power;

    public string? AvatarURL;

    public int VipPoint;
}

/// <summary>A vehicle on the card.</summary>
public sealed class SlotInfoModel
{
    /// <summary>Its slot in the squad, -1 for none.</summary>
    public int Index;

    public int VehicleID;

    public int VehicleLevel;
}
