/*
 * Gives Search a key for the state of a household after a step that waited for calm: of the orders
 * with equal keys only the first goes on. Of writes flags and small counts straight into the text,
 * device by device, and meanwhile gathers the marks and sequence numbers of each copy in two
 * lists. It writes those last, the numbers as ranks and the deeds as patterns of where they are
 * found. What is left out here the search cannot tell apart.
 */
using System.Text;
using Drellix.Game.Net.Session;
using Drellix.Game.Net.Sync;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Orders;

/// <summary>
/// The state to which an order has led, as a text. From the same one all goes on in the same way, so it leaves out which number a deed or a
/// count has.
/// </summary>
static class Likeness
{
    public static string Of(Household house)
    {
        var text = new StringBuilder();
        var server = house.Player.Copy;
        List<HashSet<int>> copies = [Copies.MarksOf(server.Record), house.Kept.Marks];
        List<long> counts = [server.Sequence, house.Kept.Count];
        foreach (var device in house.Devices)
        {
            var (line, weather) = (device.Line!, device.Line!.Weather);
            // Written for a device that is off, too, as its weather and its disk still decide how
            // it goes on.
            Flags(weather.IsDown, weather.IsMute, weather.IsHung, weather.IsUnseen, device.IsOn, Household.IsUnused(device));
            var disk = Copies.ReadDisk(device);
            Add(disk.Player, disk.Trades);
            if (!device.IsOn) continue;
            // SocketClient is asked below without naming a device, so this one has to be in hand
            // first.
            device.TakeInHand();
            var (network, record) = (device.Get<NetworkMessageManager>(), device.Get<UserRecord>());
            Add(record, device.Get<LocalDataServices>().Load<OpenTrades>());
            var twoCopies = device.Get<TwoCopies>();
            Flags(twoCopies.HasBegun, twoCopies.IsWholeDue);
            Flags(network.ConnectedToInternet, network.ConnectedToServer, network.IsLoggedIn, network.IsInStep, SocketClient.IsSessionActive);
            // HasLost has three values, hence two flags: 10 for null, 01 for true, 00 for false.
            Flags(line.HasLost is null, line.HasLost is true, house.Realm.IsPlayed(SocketClient.GetSessionId()));
            // What comes by itself reaches the server later.
            Flags(record.Data.Resource.Energy != (int)server.Record!["d"]!["r1"]!["e"]!);
            // Only whether the input has rested for less than 60 counts; the exact time would make
            // nearly every state a new one.
            Flags(device.IsAtHome, device.IsSentAway, device.IsHeldUp, device.World.Input.RestsFor < 60, house.IsStranger(device));
        }
        // One digit per copy, in the order in which they were gathered. With both devices off, a
        // deed never claimed that the server and the kept copy have, but neither disk, ends in 0
        // and 1100. Deeds with equal patterns count once, and sorting removes the order in which
        // they were done.
        var deeds = house.Deeds.Where(static each => each.Value is { IsGivenUp: false, IsExcused: false })
            .Select(each => $"{house.NameOf(each.Value.On)}{CountClaims(each.Key)}{string.Concat(copies.Select(copy => copy.Contains(each.Key) ? 1 : 0))}");
        return text.Append(Copies.CountDrones(server.Record)).Append(RanksOf(counts)).AppendJoin(' ', deeds.Distinct().Order()).ToString();

        void Flags(params ReadOnlySpan<bool> values)
        {
            foreach (bool value in values) text.Append(value ? 1 : 0);
        }

        void Add(UserRecord record, OpenTrades trades)
        {
            copies.Add(Copies.MarksOf(record));
            counts.AddRange([record.Other.Sequence, record.Other.Agreed]);
            text.Append($" {record.Data.Inventory.Drones.Count} {trades.Mails.Count} ");
        }

        int CountClaims(int mark) => house.Player.Claimed.Count(gift => (int)gift["i"]! == mark);
    }

    /// <summary>Which are the same, which are higher, and which belong together.</summary>
    static string RanksOf(List<long> counts)
    {
        // If Stretch were 100, the counts 205, 203 and 701 would give 0.1 0.0 1.2: first the rank
        // of the stretch, then that of the count itself.
        long[] sorted = [.. counts.Distinct().Order()], stretches = [.. sorted.Select(static count => count / TwoCopies.Stretch).Distinct()];
        return string.Concat(counts.Select(count => $" {Array.IndexOf(stretches, count / TwoCopies.Stretch)}.{Array.IndexOf(sorted, count)}")) + " ";
    }
}
