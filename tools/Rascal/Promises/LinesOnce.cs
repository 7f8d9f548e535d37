using Drellix.Game.App.Screens.Lists;
using Drellix.Game.UI.Social;

namespace Drellix.Rascal.Promises;

/// <summary>What somebody wrote in a room stands there once, for him and for all others.</summary>
sealed class LinesOnce : APromise
{
    public override string? Ask(Career career)
    {
        string[] there = [.. career.Realm.Said.Where(IsMarked)];
        if (FindTwice(there) is { } twice) return $"the server has it twice: {twice}";
        if (!Accord.IsDue(career) || !career.Device.Screens.PresenterIsShowing<ChatPresenter>()) return null;
        if (career.Device.Screens.GetPresenterByType<ChatPresenter>()?.View is not { } chat || !IsRoom(chat)) return null;
        string? wrong = null;
        return Accord.Await(career, () => (wrong = IsRoom(chat) ? Compare(chat, career.Realm.Said) : null) is null) ? null : wrong;
    }

    static bool IsRoom(ChatView chat) => chat.Object.IsActive && !chat.InboxPage.Object.IsActive && !chat.TalkHead.Object.IsActive;

    static string? Compare(ChatView chat, string[] said)
    {
        var lines = chat.ChatScroll.Get<AdvanceScrollView>()!.Data.OfType<ChatLine>().Where(static line => IsMarked(line.original)).ToArray();
        string[] here = [.. lines.Where(static line => line.sendState != CellSentType.Error).Select(static line => line.original)];
        if (FindTwice(here) is { } twice) return $"the room shows it twice: {twice}";
        if (said.Where(IsMarked).Except(here).FirstOrDefault() is { } missing) return $"the room lacks {missing}";
        return here.Except(said).FirstOrDefault() is { } extra ? $"only this room has {extra}" : null;
    }

    static string? FindTwice(string[] lines) => lines.GroupBy(static line => line).FirstOrDefault(static same => same.Count() > 1)?.Key;

    /// <summary>It has a number of its own.</summary>
    static bool IsMarked(string line) => line.StartsWith("line ", StringComparison.Ordinal);
}
