namespace Drellix.Game.UI.Home;

/// <summary>Helpers that many screens share.</summary>
[Coming]
public static class UIServices
{
    /// <summary>Sums records of the same type and item, in order of first appearance; the level is the first one's.</summary>
    /// <param name="showAmount">When false every amount becomes -1, which screens leave out.</param>
    public static List<ResourceRecord> Combine(IEnumerable<ResourceRecord> resourceRecords, bool showAmount, bool forceStaffFirst)
    {
        var sums = new OrderedDictionary<(ResourceType, int), ResourceRecord>();
        foreach (var record in resourceRecords)
        {
            var key = (record.Type, record.ItemID);
            if (!sums.TryGetValue(key, out var sum)) sums.Add(key, record with { Amount = showAmount ? record.Amount : -1 });
            else if (showAmount) sums[key] = sum with { Amount = sum.Amount + record.Amount };
        }
        return forceStaffFirst ? [.. sums.Values.OrderBy(record => record.Type != ResourceType.Staff)] : [.. sums.Values];
    }
}
