namespace Drellix.Game.PlayerData.Records;

public enum NewsType { NewsFacility, NewsResource, NewsStaff }

/// <summary>What changed in the base since the player last looked.</summary>
public sealed class NewsData : Data
{
    public NewsType type;

    /// <summary>A facility or resource, by the number of its kind.</summary>
    public int itemId;

    public int amountChange;
}
