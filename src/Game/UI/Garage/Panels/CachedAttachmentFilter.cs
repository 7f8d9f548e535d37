namespace Drellix.Game.UI.Garage;

public enum SortType { Ascending, Decreasing }

public enum FilterType { Rank, Value }

/// <summary>Which attachments the list shows, and in which order. It holds until the game ends.</summary>
public sealed class CachedAttachmentFilter
{
    public const int AllPerks = -1;

    public static CachedAttachmentFilter Current => World.Current.Part<CachedAttachmentFilter>();

    /// <summary>A <see cref="PerkStatType"/>, or all.</summary>
    public int PerkType { get; private set; } = AllPerks;

    public SortType SortType { get; private set; }

    /// <summary>Attachments of one perk can be compared by its value, others only by their rank.</summary>
    public FilterType FilterType => PerkType == AllPerks ? FilterType.Rank : FilterType.Value;

    public void Choose(int perkType) => PerkType = perkType;

    public void Turn() => SortType = SortType == SortType.Ascending ? SortType.Decreasing : SortType.Ascending;
}
