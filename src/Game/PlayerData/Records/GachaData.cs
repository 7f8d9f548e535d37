/*
 * Keeps the number of free staff draws a player has left, 10 at the start, and builds the report
 * of a draw. CreateGachaPack copies the given resources into plain rewards and stamps the current
 * time; it does not touch StaffFreeSpins, so spending a free draw is a separate step for the
 * caller.
 */
namespace Drellix.Game.PlayerData.Records;

public sealed class GachaData : IData
{
    const int NewFreeSpins = 10;

    /// <summary>Free draws of staff that are left.</summary>
    [Lenient] public int StaffFreeSpins { get; set; }

    public void Init() => StaffFreeSpins = NewFreeSpins;

    public void Validate() => StaffFreeSpins = DataServices.Check(StaffFreeSpins);

    /// <summary>What a draw gave, as the server wants it.</summary>
    public GachaPack CreateGachaPack(IEnumerable<ResourceRecord> resourceRecords, int bannerID) => new()
    {
        Time = TimeUtils.GetCurrentTimestampInSeconds(),
        BannerID = bannerID,
        Rewards = resourceRecords.Select(record => new ResourceReward
        {
            Type = (short)record.Type,
            ItemID = record.ItemID,
            Amount = record.Amount,
            Level = record.Level,
        }).ToList(),
    };
}

public sealed class GachaPack
{
    [Lenient] public long Time { get; set; }

    [Lenient] public int BannerID { get; set; }

    public List<ResourceReward> Rewards { get; set; } = [];
}

public sealed class ResourceReward
{
    /// <summary>
    /// Narrowed from the record's type by a cast, so a type's number has to fit a short.
    /// </summary>
    [Lenient] public short Type { get; set; }

    [Lenient] public int ItemID { get; set; }

    [Lenient] public int Amount { get; set; }

    [Lenient] public int Level { get; set; }
}
