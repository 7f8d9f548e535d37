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
        if (!Accord.IsDue(career) || FindRoom(career) is null) return null;
        string? wrong = null;
        return Accord.Await(career, () => (wrong = FindRoom(career) is { } room ? Compare(room, career.Realm.Said) : null) is null) ? null : wrong;
    }

    /// <summary>Below another window the chat hears nothing, and fills itself when it comes back.</summary>
    static ChatView? FindRoom(Career career) =>
        career.Device.Screens.CurrentScreen is ChatPresenter { View: { InboxPage.Object.IsActive: false, TalkHead.Object.IsActive: false } chat } ? chat : null;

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
