namespace Drellix.Game.Definitions.Offers;

/// <summary>What the ad boxes of battles hold, by account level.</summary>
[BlueprintReader("IngameAds"), KeysFromZero]
public sealed class InGameAdsBlueprint : GenericBlueprintByRow<int, InGameAdsRecord>
{
    /// <summary>How many account levels count: up to and with the first one, past the first, that has no rewards.</summary>
    public int GetMaxAccountLevel()
    {
        for (int level = 1; level < Count; level++)
            if (this[level].RewardList.Length == 0) return level + 1;
        return Count;
    }

    public InGameAdsRecord? GetRewardRecordAtLevelAccount(int levelAcc) => levelAcc < GetMaxAccountLevel() ? GetValueOrDefault(levelAcc) : null;
}

public sealed class InGameAdsRecord
{
    public int AccountLevel { get; init; }
    [NotNegative] public ResourceRecord[] RewardList { get; init; }

    /// <summary>Weights of the rewards.</summary>
    [OneFor(nameof(RewardList))]
    public float[] RewardRatio { get; init; }

    [NotNegative] public ResourceRecord PickupReward { get; init; }
}
