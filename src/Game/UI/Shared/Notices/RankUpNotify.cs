using System.Globalization;

namespace Drellix.Game.UI.Shared;

/// <summary>The account has a new level.</summary>
public sealed class RankUpNotify : NotifyModel
{
    public int level;

    /// <summary>Whether the player has a new account level of which nobody has told him yet. Now somebody does.</summary>
    public static bool IsNews(UserRecordManager player, GameClientTracker tracker)
    {
        int level = player.GetPlayerLevel();
        if (!player.CheckToRefreshPromotedLevel() || tracker.AnnouncedLevel == level) return false;
        tracker.AnnouncedLevel = level;
        return true;
    }

    public static RankUpNotify Of(int level, Action? confirmed = null) => new()
    {
        content = TextOf(level),
        confirmText = ScriptLocalization.confirm,
        level = level,
        confirmAction = confirmed,
    };

    /// <summary>Names the rank as its badge does, which counts from 0.</summary>
    /// <param name="level">From 1.</param>
    public static string TextOf(int level) => string.Format(CultureInfo.InvariantCulture, ScriptLocalization.promoted_to_rank_x, level - 1);
}
