namespace Drellix.Game.PlayerData.Managers;

// New tasks for a new day and a new week. Achievements stay.

public sealed partial class UserRecordManager
{
    [Inject] readonly TimeUpdater _time;

    /// <summary>Asks the server for the time first; without one the game's own clock decides.</summary>
    /// <param name="onRefreshTask">Runs when the player comes for the first time on a day.</param>
    public void CheckDailyRefreshRemote(Action? onRefreshTask)
    {
        new CSPingTimer().SendWithResponse(OnReply, important: false, RefreshLocally);

        void OnReply(SCMessage reply)
        {
            _time.ValidateTimer(reply.ts);
            RefreshLocally();
        }

        void RefreshLocally()
        {
            if (!CheckDayChange() && !CheckWeekChange()) return;
            using var passage = Meanwhile.Begin();
            CheckDailyTaskRefreshLocal();
            CheckWeeklyTaskRefreshLocal();
            ResetLastLoginTimestamp();
            onRefreshTask?.Invoke();
        }
    }

    /// <summary>The server begins the new tasks, too, when it hears of the day.</summary>
    public void CheckDailyTaskRefreshLocal()
    {
        if (!CheckDayChange()) return;
        ResetTasksOnDayChange();
        Mirror.SendUncounted(new CSCheckDailyTaskRefresh());
    }

    public void CheckWeeklyTaskRefreshLocal()
    {
        if (!CheckWeekChange()) return;
        ResetTasksOnWeekChange();
        OnResetMission();
        Mirror.SendUncounted(new CSCheckWeeklyTaskRefresh());
    }

    /// <summary>The last start was on an earlier day.</summary>
    public bool CheckDayChange() => IsLastLoginPast() && !TimeUtils.IsSameDayAsNow(Data.Time.LastLoginTimestamp);

    public bool CheckWeekChange() => IsLastLoginPast() && !TimeUtils.IsSameWeekAsNow(Data.Time.LastLoginTimestamp);

    public void ResetTasksOnDayChange()
    {
        Data.TasksData.ResetDaily();
        BattlePassOnDayChange();
    }

    public void ResetTasksOnWeekChange()
    {
        Data.TasksData.ResetWeekly();
        BattlePassOnWeekChange();
    }

    bool IsLastLoginPast() => Data.Time.LastLoginTimestamp < TimeUtils.GetCurrentTimestampInSeconds();
}
