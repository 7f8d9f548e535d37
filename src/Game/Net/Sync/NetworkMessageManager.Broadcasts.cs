using Drellix.Game.UI.Home;

namespace Drellix.Game.Net.Sync;

// What the server says unasked.

public sealed partial class NetworkMessageManager
{
    /// <summary>Seconds before the end of a mission at which the player is reminded; the later one when the earlier has passed.</summary>
    const long EarlyReminder = 86400, LateReminder = 18000;

    IScreenManager Screens => container.Resolve<IScreenManager>();

    /// <summary>Another device has taken over the account. Who is between two scenes is told in the next.</summary>
    public void ForceQuitOnDisconnect()
    {
        (_isSentAway, IsInStep) = (true, false);
        Screens.KeepOpen(Screens.OpenScreen<CWQuitOnDisconnectPresenter>, static () => false, world.LifeToken).Forget(this);
    }

    /// <summary>Looks whether the server has a newer copy of the player, and offers it.</summary>
    public void ForceReloadGame()
    {
        // Both copies are just being compared, and perhaps with the one before.
        if (!IsInStep)
        {
            LogInAgain();
            return;
        }
        IsInStep = false;
        SendMessageWithResponse<SCGetSequence>(new CSGetSequence(), reply =>
        {
            if (record.Other.Sequence == reply.Seq) IsInStep = true;
            else if (copies.Compare(reply.Seq) == Newer.There)
                SendMessageWithResponse<SCGetSelfData>(new CSGetSelfData(), copy => Offer(copy, reply.Seq).Forget(this), LogInAgain);
            else LogInAgain();
        }, LogInAgain);
    }

    /// <summary>
    /// Whoever has done something here since then chooses: the login asks him. It also tells the server what has come of a copy that was taken over,
    /// unless that has a still newer one by then.
    /// </summary>
    async Task Offer(SCGetSelfData copy, long count)
    {
        if (copy.NwRecord is { Data: not null } newer && copies.Compare(count) == Newer.There)
            await Screens.OpenScreen<CWReloadGameWithDataPresenter, ReloadGameModel>(new() { NwMainRecord = newer, NwBaseRecord = copy.BasementRecord });
        LogInAgain();
    }

    public void BroadCast_FriendRequestInComing()
    {
        if (SceneDirector.CurrentSceneName != SceneNames.Home) return;
        ShowToast(ScriptLocalization.friend_new_incoming);
        RefreshCachedFriendData(isRefreshed =>
        {
            if (isRefreshed) CallToFriends();
        });
    }

    public void BroadCast_NewMail()
    {
        if (SceneDirector.CurrentSceneName != SceneNames.Home) return;
        ShowToast(ScriptLocalization.new_mail);
        RefreshCachedMailBoxData(isRefreshed =>
        {
            if (isRefreshed) world.Scenes.FindFirst<HomePanelPresenter>()?.ForceActiveMailNotify();
        });
    }

    /// <summary>A season of the resource missions ends soon.</summary>
    /// <param name="end">Unix seconds.</param>
    public void RemindEndMission(long end)
    {
        long left = end - TimeUtils.GetCurrentTimestampInSeconds();
        long before = left > EarlyReminder ? EarlyReminder : left > LateReminder ? LateReminder : 0;
        if (before > 0)
        {
            ClientNotification.CreateNotification(NotificationCategory.NotifyEndMission, ScriptLocalization.push_mission_end,
                ScriptLocalization.push_mission_end_text, end - before);
        }
        CacheEndMissionTime(end);
    }

    public void CacheEndMissionTime(long end) => player.CacheEndMissionTime(end);

    void CallToFriends() => world.Scenes.FindFirst<HomePanelPresenter>()?.ForceActiveFriendNotify();

    /// <summary>Not while home is still being opened.</summary>
    static void ShowToast(string text)
    {
        if (ToastManager.Exists) ToastManager.Instance.ShowToast(text, endPos: 100, duration: 0.4f, interval: 0.4f);
    }
}
