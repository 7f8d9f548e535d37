namespace Drellix.Game.UI.Social;

/// <summary>Whether a friend is here, or how long he has been away.</summary>
public sealed class PresenceView : Component
{
    /// <summary>Seconds since the last sign of life in which somebody counts as being here.</summary>
    const long OnlineTime = 120;

    [Setting] TextWidget _timeOffline;
    [Setting("For who is here.")] UIRect _onlineDot;
    [Setting("For who is away.")] UIRect _awaySign;

    /// <returns>Such as 2h; null for who is here.</returns>
    public static string? AwayFor(long seconds) => seconds < OnlineTime ? null
        : seconds >= 86400 ? Figures.Days(seconds / 86400)
        : seconds >= 3600 ? Figures.Hours(seconds / 3600)
        : Figures.Minutes(seconds / 60);

    /// <returns>Whether he is here.</returns>
    public bool Show(SCFriendListItem friend)
    {
        string? away = friend.LastOnlineTimeStamp > 0 ? AwayFor(TimeUtils.GetCurrentTimestampInSeconds() - friend.LastOnlineTimeStamp) : null;
        _onlineDot.Object.SetActive(away is null);
        _awaySign.Object.SetActive(away is not null);
        _timeOffline.Text = away ?? ScriptLocalization.online;
        return away is null;
    }
}
