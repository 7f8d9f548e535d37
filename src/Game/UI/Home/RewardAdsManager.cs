namespace Drellix.Game.UI.Home;

/// <summary>
/// The rules of the two packs of rewarded ads: one ends with a great reward after a number of views, the other is there every
/// day. Who shows the ad gives the reward and counts the view.
/// </summary>
public sealed class RewardAdsManager(UserRecordManager userRecordManager, AdsPackBlueprint packs) : IInitializable
{
    /// <summary>A pack whose milestone has moved below the views that the player has is complete.</summary>
    public void Initialize()
    {
        // The tables may still be on their way when a scene is opened by itself.
        if (packs.Count > 0 && packs.GetMilestoneView() is > 0 and var milestone && userRecordManager.GetTotalViewedAdsPack() >= milestone)
            userRecordManager.CompleteAdsPack();
    }

    /// <summary>For the next view of the pack that ends.</summary>
    public ResourceRecord GetRandomResource() =>
        CheckCanReceiveGun() ? packs.GetMilestoneReward() : DrawMoney(packs.GetResourceRatios(), packs.GetCoinRatios(), packs.GetCashRatios());

    /// <summary>For the next view of the daily pack.</summary>
    public ResourceRecord GetDailyAdsReward()
    {
        var pack = packs.GetDailyAdsRecord();
        return userRecordManager.IsCompleteDailyAdsPack() ? pack.GetReward() : DrawMoney(pack.ResourceRatios, pack.CoinRatios, pack.CashRatios);
    }

    /// <summary>The next view reaches the milestone.</summary>
    public bool CheckCanReceiveGun() => packs.GetMilestoneView() == userRecordManager.GetTotalViewedAdsPack() + 1;

    /// <summary>Another view is allowed today.</summary>
    public bool CheckAdsViewedToday() => userRecordManager.GetViewedTodayAdsPack() < packs.GetMaxViewPerDay();

    /// <summary>Another view of the daily pack is allowed today.</summary>
    public bool CheckDailyAdsViewedToday() => userRecordManager.GetViewedTodayDailyAdsPack() < packs.GetDailyAdsRecord().MaxViewPerDay;

    public bool CheckReceivedAllReward() => userRecordManager.IsCompleteAdsPack();

    static ResourceRecord DrawMoney(float[] kinds, RatioValueInt[] coins, RatioValueInt[] cash) => GameServices.RandomIndexFromRates(kinds) == 0
        ? new ResourceRecord(ResourceType.Coin, 0, GameServices.RandomFromRatioValues(coins))
        : new ResourceRecord(ResourceType.Cash, 0, GameServices.RandomFromRatioValues(cash));
}
