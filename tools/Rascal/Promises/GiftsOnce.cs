using Drellix.Game.Definitions.Loading;
using Drellix.Game.Definitions.Offers;
using Drellix.Game.Net.Sync;
using Drellix.GameServer;

namespace Drellix.Rascal.Promises;

/// <summary>Whatever happens to the line: what came with a mail or from a friend, and what was bought for friend points, is here once.</summary>
sealed class GiftsOnce : APromise
{
    /// <summary>The first number of a product, above those of all gifts.</summary>
    const int Products = 1_000_000;

    /// <summary>The marks were made for a server that had lost everybody so many times.</summary>
    int _losses = -1;

    /// <summary>By number: how many only a save knew of that is gone, the copy on the player's other device, or the server.</summary>
    readonly Dictionary<int, int> _missed = [];

    /// <summary><see cref="Career.Changes"/> at the last look, and how often the player had chosen one of two copies.</summary>
    (int Changes, int Choices) _way;

    public override void Begin(Career career)
    {
        _losses = -1;
        // The player may buy something as soon as home opens.
        career.Device.World.Project.Signals.Subscribe<LoadBlueprintDataSucceededSignal>(() => Mark(career));
        if (career.Device.Loss != Loss.Anything || Accord.PlayerOf(career) is not { } player) return;
        var known = player.Copy.Record?["d"]?["r1"]?["m"];
        foreach (var (number, times) in FindDue(career, player))
        {
            int missed = times - ((int?)known?[$"{number}"] ?? 0);
            _missed[number] = Math.Max(_missed.GetValueOrDefault(number), missed);
        }
    }

    public override string? Ask(Career career)
    {
        if (career.Line is null || career.Device.IsLoading || !career.Device.IsOn) return null;
        // The tables, in which the products are marked, are not read yet.
        if (career.Device.IsAsking) return null;
        Mark(career);
        if (FindDifference(career, static (_, here, due) => here > due) is { } tooMuch) return tooMuch;
        if (!Accord.IsDue(career)) return null;
        var way = (career.Changes, career.Deeds.Choices);
        if (_way != way)
        {
            if (!Accord.IsReached(career)) return null;
            _way = way;
            foreach (var (number, times) in FindDue(career, Accord.PlayerOf(career)!))
                _missed[number] = times - career.Device.Player.GetResourceWithType(Accord.MarkedMetal, number);
        }
        return FindMissing(career) is null || Accord.Await(career, () => IsMadeGood(career)) ? null : FindMissing(career);
    }

    /// <summary>The game looks for what it has missed whenever it asks for mails and friends.</summary>
    bool IsMadeGood(Career career)
    {
        if (FindMissing(career) is null) return true;
        career.Device.Get<MailGifts>().Refresh();
        career.Device.Get<FriendTrade>().Refresh();
        career.Device.Frames(60);
        return false;
    }

    string? FindMissing(Career career) => FindDifference(career, (number, here, due) => here < due - _missed.GetValueOrDefault(number));

    /// <param name="isWrong">Gets the number, how many are here, and how many should be.</param>
    static string? FindDifference(Career career, Func<int, int, int, bool> isWrong)
    {
        if (Accord.PlayerOf(career) is not { } player) return null;
        foreach (var (number, times) in FindDue(career, player))
        {
            int here = career.Device.Player.GetResourceWithType(Accord.MarkedMetal, number);
            if (isWrong(number, here, times)) return $"{(number < Products ? "gift" : "product")} {number} is here {here} times, not {times}";
        }
        return null;
    }

    /// <summary>What the server has given, by its marks.</summary>
    static IEnumerable<(int Number, int Times)> FindDue(Career career, Player player) =>
        player.Claimed.Where(static gift => (int)gift["t"]! == (int)Accord.MarkedMetal).Select(static gift => ((int)gift["i"]!, 1))
            .Concat(player.Purchases.Select(each => (NumberOf(career, each.Key), each.Value)));

    static int NumberOf(Career career, int product) => Products + career.Realm.Losses * 100 + product;

    /// <summary>What the friends' shop sells comes from elsewhere, too, so here it sells what can be counted.</summary>
    void Mark(Career career)
    {
        if (_losses == career.Realm.Losses) return;
        _losses = career.Realm.Losses;
        var product = typeof(FriendShopRecord).GetProperty(nameof(FriendShopRecord.Product))!;
        foreach (var row in career.Device.Get<FriendShopBlueprint>())
            product.SetValue(row, new ResourceRecord(Accord.MarkedMetal, NumberOf(career, row.ID), 1));
    }
}
