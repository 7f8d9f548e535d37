/*
 * Sums changes in facility levels, resources and staff numbers until somebody asks for them. The
 * Collect methods turn signals into AddNews calls, which keep one entry for each pair of type and
 * item. TakeNews removes the wanted entries and hands them over, so the same news is not given
 * twice.
 */
namespace Drellix.Game.PlayerData.Managers;

// What changed in the base since the player last looked, summed by what it is about.

public sealed partial class BasementRecordManager
{
    readonly OrderedDictionary<(NewsType, int), NewsData> _news = [];

    /// <summary>Hands over all news and forgets them.</summary>
    public Queue<NewsData> GetNewsQueue() => TakeNews(_ => true);

    public Queue<NewsData> GetNewsQueue(params NewsType[] types) => TakeNews(types.Contains);

    public void ClearNews() => _news.Clear();

    public void ClearNews(params NewsType[] types) => TakeNews(types.Contains);

    Queue<NewsData> TakeNews(Func<NewsType, bool> isWanted)
    {
        // Copied to an array first, because the loop removes entries from the dictionary being
        // read.
        var taken = _news.Values.Where(each => isWanted(each.type)).ToArray();
        foreach (var each in taken) _news.Remove((each.type, each.itemId));
        // Changes that cancelled out, such as +2 and -2, are forgotten without being reported.
        return new Queue<NewsData>(taken.Where(each => each.amountChange != 0));
    }

    void CollectFacilityNews(FacilityChangeLevelSignal signal) => AddNews(NewsType.NewsFacility, (int)signal.type, signal.levelAfter - signal.levelBefore);

    void CollectResourceNews(ResourceProcessAmountSignal signal) => AddNews(NewsType.NewsResource, (int)signal.type, (int)signal.amountProcess);

    void CollectStaffNews(FacilityQuantityStaffChangeSignal signal) => AddNews(NewsType.NewsStaff, (int)signal.facilityType, signal.changeAmount);

    void AddNews(NewsType type, int itemId, int change)
    {
        if (change == 0) return;
        if (!_news.TryGetValue((type, itemId), out var news)) _news.Add((type, itemId), news = new NewsData { type = type, itemId = itemId });
        news.amountChange += change;
    }
}
