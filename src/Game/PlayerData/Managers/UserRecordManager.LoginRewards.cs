namespace Drellix.Game.PlayerData.Managers;

// Rewards for logging in and for account levels: what was taken, and what can be taken today. The screens grant them.

public sealed partial class UserRecordManager
{
    /// <summary>Days of a new player's calendar.</summary>
    const int LoginRewardDays = 7;

    /// <summary>Seconds by which the last reward may lie ahead of the clock: two days.</summary>
    const int LongestLead = 2 * 24 * 3600;

    [Inject] readonly MonthlyRewardBlueprint _monthlyRewards;

    RewardData Rewards => Data.Reward;

    public bool CanClaimLoginReward() => Rewards.Login.RewardTimes < LoginRewardDays;

    public int GetLoginRewardTimes() => Rewards.Login.RewardTimes;

    /// <summary>None was taken today, nor later: a clock that was set back gives nothing again.</summary>
    public bool CanRefreshLoginReward() => IsNewDaySince(Rewards.Login.LastRewardTimestamp);

    public void IncreaseLoginRewardTimes()
    {
        Rewards.Login.RewardTimes = Math.Min(Rewards.Login.RewardTimes + 1, LoginRewardDays);
        SendNwUpdateReward();
    }

    public void SetLastRewardTimestamp(long timestamp)
    {
        if (timestamp < 0) return;
        Rewards.Login.LastRewardTimestamp = timestamp;
        SendNwUpdateReward();
    }

    public bool CheckReceivedAccLevelReward(int level) => Rewards.AccLevelReward.Contains(level);

    /// <summary>A level that was reached still has its reward; the first has none.</summary>
    public bool CheckNotifyAccLevelReward() => Rewards.AccLevelReward.Count < GetPlayerLevel() - 1;

    public void ReceiveAccLevelReward(int level)
    {
        if (CheckReceivedAccLevelReward(level)) return;
        Rewards.AccLevelReward.Add(level);
        SendNwUpdateReward();
    }

    public LoginReward GetMonthlyLoginReward() => Rewards.MonthlyLogin;

    /// <summary>Once a day, and never while the clock runs behind the last time.</summary>
    public bool CanCheckMonthlyLogin() => IsNewDaySince(Rewards.MonthlyLogin.LastRewardTimestamp);

    public void CheckMonthlyLogin()
    {
        Rewards.MonthlyLogin.LastRewardTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        Rewards.MonthlyLogin.RewardTimes++;
        SendNwUpdateReward();
    }

    public bool CheckRefreshMonthlyLoginReward() => CanCheckMonthlyLogin();

    static bool IsNewDaySince(long last)
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        return last < now && !TimeUtils.IsSameDay(last, now);
    }

    /// <summary>
    /// What happened while the clock ran years ahead counts as today's, or the calendar would be shut and the tasks would stay until then.
    /// </summary>
    void MendLoginTimes()
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        if (Data.Time.LastLoginTimestamp > now + LongestLead) ResetLastLoginTimestamp();
        LoginReward[] ahead = [.. new[] { Rewards.Login, Rewards.MonthlyLogin }.Where(reward => reward.LastRewardTimestamp > now + LongestLead)];
        if (ahead.Length == 0) return;
        foreach (var reward in ahead) reward.LastRewardTimestamp = now;
        SendNwUpdateReward();
    }

    /// <summary>A full calendar starts over.</summary>
    public void RefreshMonthlyLoginReward()
    {
        if (Rewards.MonthlyLogin.RewardTimes < _monthlyRewards.GetMaxDay()) return;
        Rewards.MonthlyLogin.Init();
        SendNwUpdateReward();
    }

    void SendNwUpdateReward() => Mirror.SendSeqMess(new CSUpdateRewardData(Rewards));
}
