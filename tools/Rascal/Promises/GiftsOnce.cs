using Drellix.Game.Definitions.Offers;
using Drellix.Game.Net.Sync;

namespace Drellix.Rascal.Promises;

/// <summary>Whatever happens to the line: what came with a mail or from a friend, and what was bought for friend points, is here once.</summary>
sealed class GiftsOnce : APromise
{
    /// <summary>The first number of a product, above those of all gifts.</summary>
    const int Products = 1_000_000;

    /// <summary>The marks were made for a server that had lost everybody so many times.</summary>
    int _losses = -1;

    public override void Begin(Career career) => _losses = -1;

    public override string? Ask(Career career)
    {
        if (career.Line is null || career.Device.IsLoading || !career.Device.IsOn) return null;
        // The tables, in which the products are marked, are not read yet.
        if (career.Device.IsAsking) return null;
        Mark(career);
        if (FindDifference(career, static (here, due) => here > due) is { } tooMuch) return tooMuch;
        if (!Accord.IsDue(career)) return null;
        bool isMissing = FindDifference(career, static (here, due) => here < due) is not null;
        if (!isMissing || Accord.Await(career, () => IsMadeGood(career))) return null;
        return FindDifference(career, static (here, due) => here < due);
    }

    /// <summary>The game looks for what it has missed whenever it asks for mails and friends.</summary>
    static bool IsMadeGood(Career career)
    {
        if (FindDifference(career, static (here, due) => here < due) is null) return true;
        career.Device.Get<MailGifts>().Refresh();
        career.Device.Get<FriendTrade>().Refresh();
        career.Device.Frames(60);
        return false;
    }

    static string? FindDifference(Career career, Func<int, int, bool> isWrong)
    {
        if (career.Realm.Players is not [.., var player]) return null;
        var due = player.Claimed.Where(static gift => (int)gift["t"]! == (int)Accord.MarkedMetal).Select(static gift => (Number: (int)gift["i"]!, Times: 1))
            .Concat(player.Purchases.Select(each => (Number: NumberOf(career, each.Key), Times: each.Value)));
        foreach (var (number, times) in due)
        {
            int here = career.Device.Player.GetResourceWithType(Accord.MarkedMetal, number);
            if (isWrong(here, times)) return $"{(number < Products ? "gift" : "product")} {number} is here {here} times, not {times}";
        }
        return null;
    }

    static int NumberOf(Career career, int product) => Products + career.Realm.Losses * 100 + product;

    /// <summary>What the friends' shop sells comes from elsewhere, too, so here it sells what can be counted.</summary>
    void Mark(Career career)
    {
        if (_losses == career.Realm.Losses) return;
        _losses = career.Realm.Losses;
        var product = typeof(FriendShopRecord).GetProperty(nameof(FriendShopRecord.Product))!;
        foreach (var row in career.Device.Get<FriendShopBlueprint>()) product.SetValue(row, new ResourceRecord(Accord.MarkedMetal, NumberOf(career, row.ID), 1));
    }
}
