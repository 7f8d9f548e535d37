namespace Drellix.Game.UI.Social;

public enum LeaderBoardType { Power, Achievement, Mission, PvP }

/// <summary>Which board a ranking opens with.</summary>
public sealed class LeaderboardModel
{
    public LeaderBoardType Type;

    /// <summary>The mission, for the boards of the missions.</summary>
    public int ExtraTab;
}
