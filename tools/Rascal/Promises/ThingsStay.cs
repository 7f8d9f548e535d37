/*
 * Takes stock of vehicles, drones, attachments and mods at each Ask and compares it with the stock
 * of the Ask before. Begin drops the old stock, so the first look after it finds only duplicate
 * numbers.
 */
namespace Drellix.Rascal.Promises;

/// <summary>Nothing that the player owns leaves him or gets worse, whatever he does with it, and nothing has the number of another thing.</summary>
sealed class ThingsStay : APromise
{
    (UserData Record, Dictionary<(ItemType Type, int MapID), (int ID, int Level)> Things)? _before;

    public override void Begin(Career career) => _before = null;

    public override string? Ask(Career career)
    {
        var data = career.Device.Get<UserRecord>().Data;
        var all = Count(data.Inventory).ToArray();
        var things = new Dictionary<(ItemType, int), (int ID, int Level)>();
        // A duplicate returns before the new stock is stored, so the older one stays the base.
        foreach (var (what, thing) in all)
            if (!things.TryAdd(what, thing)) return $"two have the number {what}";
        var before = _before;
        _before = (data, things);
        // Another device has brought its own record.
        if (before is not var (record, had) || record != data) return null;
        // Goes through the old stock only, so new things are free to come.
        foreach (var (what, thing) in had)
        {
            if (!things.TryGetValue(what, out var now)) return $"{what} is gone";
            if (now.ID != thing.ID || now.Level < thing.Level) return $"{what} was {thing} and is {now}";
        }
        return null;
    }

    /// <summary>
    /// Parts that are raised on their own count into the level: a vehicle of level 3 with passives
    /// of 1 and 2 has 6. The same MapID may occur once in each item type.
    /// </summary>
    static IEnumerable<((ItemType, int) What, (int, int) Thing)> Count(InventoryData owned) =>
    [
        .. owned.Vehicles.Select(static each => ((ItemType.Car, each.MapID), (each.ID, each.Level + each.Passives.Sum(static passive => passive.Level)))),
        .. owned.Drones.Select(static each => ((ItemType.Drone, each.MapID), (each.ID, each.Level))),
        .. owned.Attachments.Select(static each => ((ItemType.Attachment, each.MapID), (each.ID, each.Level))),
        .. owned.Mods.Select(static each => ((ItemType.Mod, each.MapID), (each.ID, each.Level + each.SubLevel))),
    ];
}
