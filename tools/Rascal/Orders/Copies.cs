using System.Text.Json.Nodes;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Orders;

/// <summary>Which of the player's deeds each copy of him has: each deed has left a number of its own, among the metals or the shards.</summary>
static class Copies
{
    /// <summary>Above those in the tables.</summary>
    public const int FirstMark = 1000;

    public static HashSet<int> MarksOf(UserRecord record) =>
        [.. record.Data.Resource.MetalAlloy.Concat(record.Data.Resource.WeaponShard).Where(static each => each is { Key: >= FirstMark, Value: > 0 })
            .Select(static each => each.Key)];

    /// <summary>Of the server's copy.</summary>
    public static HashSet<int> MarksOf(JsonObject? record)
    {
        var all = record?["d"]?["r1"];
        return [.. Read("m").Concat(Read("w")).Where(static mark => mark >= FirstMark)];

        IEnumerable<int> Read(string kind) =>
            (all?[kind] as JsonObject ?? []).Where(static each => (int)each.Value! > 0).Select(static each => int.Parse(each.Key));
    }

    /// <summary>In the server's copy.</summary>
    public static int CountDrones(JsonObject? record) => record?["d"]?["i"]?["d"]?.AsArray().Count ?? 0;

    /// <summary>As the last save has it.</summary>
    public static (UserRecord Player, OpenTrades Trades) ReadDisk(Device device)
    {
        if (device.IsOn) device.Get<LocalDataServices>().Flush();
        return Read(device, LocalDataServices.FileName);
    }

    /// <summary>What the device has kept of copies whose place another one took.</summary>
    public static IEnumerable<int> FindKept(Device device) =>
        Directory.GetFiles(device.Folder, $"{LocalDataServices.FileName}.backup*").SelectMany(file => MarksOf(Read(device, file).Player));

    static (UserRecord Player, OpenTrades Trades) Read(Device device, string file)
    {
        using var store = new EncryptedStore(Path.Combine(device.Folder, file), new StoreKey(Path.Combine(device.Folder, "store.key")));
        string player = store.Get(LocalLoadData.UserKey), trades = store.Get("LD_OpenTrades");
        // A new game has not saved yet.
        var record = player.Length == 0 ? new UserRecord() : Json.Read<UserRecord>(player);
        record.InitMissing();
        return (record, trades.Length == 0 ? new() : Json.Read<OpenTrades>(trades));
    }
}
