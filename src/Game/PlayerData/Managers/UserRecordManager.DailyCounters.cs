namespace Drellix.Game.PlayerData.Managers;

// What is counted by the day: energy bought and rewarded ads.

public sealed partial class UserRecordManager
{
    [Inject] readonly EnergyRefillBlueprint _energyRefills;

    public int GetEnergyBuyTimesLeft() => Math.Max(0, _energyRefills.MaxFillPerDay - Data.Mix.EnergyBoughtTimesThisDay);

    public void IncreaseEnergyBoughtTimes()
    {
        Data.Mix.EnergyBoughtTimesThisDay++;
        SendNwUpdateMix();
    }

    public void ResetEnergyBoughtTimes()
    {
        Data.Mix.EnergyBoughtTimesThisDay = 0;
        SendNwUpdateMix();
    }

    /// <summary>The pack is complete for good once its views reach the milestone.</summary>
    public void IncreaseAdsPackView(int milestone)
    {
        Data.Mix.IncreaseAdsPackViewedToday();
        if (milestone > 0 && GetTotalViewedAdsPack() >= milestone) Data.Mix.AdsPack.Completed = true;
        signalBus.Fire<ClaimedRewardAdsSignal>();
        SendNwUpdateMix();
    }

    public int GetTotalViewedAdsPack() => Data.Mix.AdsPack.TotalViewed;

    public int GetViewedTodayAdsPack() => Data.Mix.AdsPack.AdsViewedToday;

    public bool IsCompleteAdsPack() => Data.Mix.AdsPack.Completed;

    public void CompleteAdsPack()
    {
        Data.Mix.AdsPack.Completed = true;
        SendNwUpdateMix();
    }

    public void ResetAdsPackViewTimesToday()
    {
        Data.Mix.AdsTodayReset();
        SendNwUpdateMix();
    }

    /// <summary>The last view was on an earlier day.</summary>
    public bool CanRefreshAdsPackToView() => IsOnEarlierDay(Data.Mix.AdsPack.LastViewTimestamp);

    /// <summary>The daily pack is complete at every multiple of the milestone, until its reward is taken.</summary>
    public void IncreaseDailyAdsPackView(int milestone)
    {
        Data.Mix.IncreaseDailyAdsPackViewedToday();
        if (milestone > 0 && GetTotalViewedDailyAdsPack() % milestone == 0) Data.Mix.DailyAdsPack.Completed = true;
        signalBus.Fire<ClaimedRewardAdsSignal>();
        SendNwUpdateMix();
    }

    public int GetTotalViewedDailyAdsPack() => Data.Mix.DailyAdsPack.TotalViewed;

    public int GetViewedTodayDailyAdsPack() => Data.Mix.DailyAdsPack.AdsViewedToday;

    public bool IsCompleteDailyAdsPack() => Data.Mix.DailyAdsPack.Completed;

    /// <summary>Views since the last bonus; all that it takes until the bonus is claimed.</summary>
    /// <param name="milestone">How many bring one.</param>
    public int CountDailyAdsTowardsBonus(int milestone) => IsCompleteDailyAdsPack() ? milestone : GetTotalViewedDailyAdsPack() % milestone;

    public void ResetDailyAdsPack()
    {
        Data.Mix.DailyAdsPack.Completed = false;
        SendNwUpdateMix();
    }

    public void ResetDailyAdsPackViewTimesToday()
    {
        Data.Mix.DailyAdsTodayReset();
        SendNwUpdateMix();
    }

    public bool CanRefreshDailyAdsPackToView() => IsOnEarlierDay(Data.Mix.DailyAdsPack.LastViewTimestamp);

    /// <summary>What was used today, or later by a clock that was set back since, stays used.</summary>
    void BeginDailyCounts()
    {
        if (TimeUtils.IsNewDaySince(Data.Time.Resource.LastBoughtEnergyTimestamp)) ResetEnergyBoughtTimes();
        if (TimeUtils.IsNewDaySince(Data.Mix.AdsPack.LastViewTimestamp)) ResetAdsPackViewTimesToday();
        if (TimeUtils.IsNewDaySince(Data.Mix.DailyAdsPack.LastViewTimestamp)) ResetDailyAdsPackViewTimesToday();
        if (TimeUtils.IsNewDaySince(Missions.LastViewTimestamp)) ResetMissionTicketTimesToday();
    }

    /// <summary>What was used while the clock ran wrong counts as used today.</summary>
    void MendDailyCounts()
    {
        if (TimeUtils.IsFromWrongClock(Data.Time.Resource.LastBoughtEnergyTimestamp))
            SetLastBoughtEnergyTimestamp(TimeUtils.GetCurrentTimestampInSeconds());
        if (TimeUtils.IsFromWrongClock(Missions.LastViewTimestamp)) UpdateMissionLastViewTimestamp();
        var wrong = new[] { Data.Mix.AdsPack, Data.Mix.DailyAdsPack }.Where(pack => TimeUtils.IsFromWrongClock(pack.LastViewTimestamp)).ToList();
        if (wrong.Count == 0) return;
        foreach (var pack in wrong) pack.LastViewTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        SendNwUpdateMix();
    }

    /// <summary>Also false for what never happened.</summary>
    static bool IsOnEarlierDay(long timestamp) => timestamp > 0 && TimeUtils.IsNewDaySince(timestamp);

    void SendNwUpdateMix() => Mirror.SendSeqMess(new CSUpdateMixData(Data.Mix));
}
