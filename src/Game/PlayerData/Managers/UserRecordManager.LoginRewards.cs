namespace Drellix.Game.PlayerData.Managers;

// Rewards for logging in and for account levels: what was taken, and what can be taken today. The screens grant them.

public sealed partial class UserRecordManager
{
    /// <summary>Days of a new player's calendar.</summary>
    const int LoginRewardDays = 7;

    [Inject] readonly MonthlyRewardBlueprint _monthlyRewards;

    RewardData Rewards => Data.Reward;

    public bool CanClaimLoginReward() => Rewards.Login.RewardTimes < LoginRewardDays;

    public int GetLoginRewardTimes() => Rewards.Login.RewardTimes;

    /// <summary>None was taken today, nor later: a clock that was set back gives nothing again.</summary>
    public bool CanRefreshLoginReward() => TimeUtils.IsNewDaySince(Rewards.Login.LastRewardTimestamp);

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

    /// <returns>False when it was taken before.</returns>
    public bool ReceiveAccLevelReward(int level)
    {
        if (CheckReceivedAccLevelReward(level)) return false;
        Rewards.AccLevelReward.Add(level);
        SendNwUpdateReward();
        return true;
    }

    public LoginReward GetMonthlyLoginReward() => Rewards.MonthlyLogin;

    /// <summary>Once a day, and never while the clock runs behind the last time.</summary>
    public bool CanCheckMonthlyLogin() => TimeUtils.IsNewDaySince(Rewards.MonthlyLogin.LastRewardTimestamp);

    /// <returns>False when today's was taken before.</returns>
    public bool CheckMonthlyLogin()
    {
        if (!CanCheckMonthlyLogin()) return false;
        Rewards.MonthlyLogin.LastRewardTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        Rewards.MonthlyLogin.RewardTimes++;
        SendNwUpdateReward();
        return true;
    }

    /// <summary>What happened while the clock ran wrong counts as today's.</summary>
    void MendLoginTimes()
    {
        if (TimeUtils.IsFromWrongClock(Data.Time.LastLoginTimestamp)) ResetLastLoginTimestamp();
        var wrong = new[] { Rewards.Login, Rewards.MonthlyLogin }.Where(reward => TimeUtils.IsFromWrongClock(reward.LastRewardTimestamp)).ToList();
        if (wrong.Count == 0) return;
        foreach (var reward in wrong) reward.LastRewardTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        SendNwUpdateReward();
    }

    /// <summary>A full calendar starts over. Midnight may come before the table that says how long it is.</summary>
    public void RefreshMonthlyLoginReward()
    {
        if (_monthlyRewards.Count == 0 || Rewards.MonthlyLogin.RewardTimes < _monthlyRewards.GetMaxDay()) return;
        Rewards.MonthlyLogin.Init();
        SendNwUpdateReward();
    }

    void SendNwUpdateReward() => Mirror.SendSeqMess(new CSUpdateRewardData(Rewards));
}
