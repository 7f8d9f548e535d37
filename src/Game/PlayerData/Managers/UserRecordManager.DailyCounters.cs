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

    /// <summary>The refills that count as today's were bought on an earlier day.</summary>
    public bool CanRefreshEnergyRefill() =>
        Data.Mix.EnergyBoughtTimesThisDay > 0 && TimeUtils.IsNewDaySince(Data.Time.Resource.LastBoughtEnergyTimestamp);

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

    /// <summary>Every visit home asks for it, and a mere visit is no change.</summary>
    public void CompleteAdsPack()
    {
        if (IsCompleteAdsPack()) return;
        Data.Mix.AdsPack.Completed = true;
        SendNwUpdateMix();
    }

    public void ResetAdsPackViewTimesToday()
    {
        Data.Mix.AdsTodayReset();
        SendNwUpdateMix();
    }

    /// <summary>The views that count as today's are of an earlier day.</summary>
    public bool CanRefreshAdsPackToView() => GetViewedTodayAdsPack() > 0 && TimeUtils.IsNewDaySince(Data.Mix.AdsPack.LastViewTimestamp);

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

    /// <inheritdoc cref="CanRefreshAdsPackToView"/>
    public bool CanRefreshDailyAdsPackToView() => GetViewedTodayDailyAdsPack() > 0 && TimeUtils.IsNewDaySince(Data.Mix.DailyAdsPack.LastViewTimestamp);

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

    void SendNwUpdateMix() => Mirror.SendSeqMess(new CSUpdateMixData(Data.Mix));
}
