namespace Drellix.Game.Definitions.Offers;

/// <summary>Packs of rewarded ads. The remote configuration chooses the one on offer.</summary>
[BlueprintReader("AdsPackage"), KeysFromZero]
public sealed class AdsPackBlueprint : GenericBlueprintByRow<int, AdsRecord>
{
    const int DailyPack = 2;

    AdsRecord Current => this[GetID()];

    public int GetID() => Math.Max(0, Math.Min(DrellixConfig.RemoteConfig.AdsPackRemoteID, Count - 1));

    public int GetMaxViewPerDay() => Current.MaxViewPerDay;

    public float[] GetResourceRatios() => Current.ResourceRatios;

    public RatioValueInt[] GetCoinRatios() => Current.CoinRatios;

    public RatioValueInt[] GetCashRatios() => Current.CashRatios;

    public int GetMilestoneView() => Current.MilestoneView;

    public ResourceRecord GetMilestoneReward() => Current.GetReward();

    public int GetMilestoneRewardRank() => 0;

    public AdsRecord GetDailyAdsRecord() => this[DailyPack];
}

public sealed class AdsRecord
{
    public int ID { get; init; }
    public int MaxViewPerDay { get; init; }

    /// <summary>Weights of the kinds of reward: coins first, then cash.</summary>
    public float[] ResourceRatios { get; init; }

    /// <summary>Amounts with their weights.</summary>
    public RatioValueInt[] CoinRatios { get; init; }

    public RatioValueInt[] CashRatios { get; init; }

    /// <summary>Views that reach the milestone.</summary>
    public int MilestoneView { get; init; }

    /// <summary>One of them is given.</summary>
    [NotNegative] public ResourceRecord[] MilestoneReward { get; init; }

    /// <summary>Their weights.</summary>
    [OneFor(nameof(MilestoneReward))]
    public float[] RewardRatios { get; init; }

    public ResourceRecord GetReward() => MilestoneReward[GameServices.RandomIndexFromRates(RewardRatios)];
}
