namespace Drellix.Game.Definitions.Offers;

/// <summary>Banners from which rewards are drawn. What asks for one that does not exist gets nothing.</summary>
[BlueprintReader("Gacha")]
public sealed class GachaBlueprint : GenericBlueprintByRow<int, GachaRecord>
{
    /// <summary>The weights of a banner's rewards, by index.</summary>
    public float[]? GetFloatRates(int bannerID) =>
        TryGetValue(bannerID, out var banner) ? [.. banner.GachaRewardCollection.Select(reward => reward.Rate)] : null;

    public ResourceRecord GetRewardGacha(int bannerID, int index) => FindReward(bannerID, index)?.GachaReward ?? default;

    public int GetRarity(int bannerID, int index) => FindReward(bannerID, index)?.Rarity ?? 0;

    public int GetRankRewardGacha(int bannerID, int index) => GetRarity(bannerID, index);

    public ResourceRecord GetSummonX1Cost(int bannerID) => GetValueOrDefault(bannerID)?.SummonX1Cost ?? default;

    public ResourceRecord GetSummonX10Cost(int bannerID) => GetValueOrDefault(bannerID)?.SummonX10Cost ?? default;

    public ResourceRecord GetExtraReward(int bannerID) => GetValueOrDefault(bannerID)?.ExtraReward ?? default;

    public string GetRewardName(int bannerID) => TryGetValue(bannerID, out var banner) ? LocalizationManager.GetTranslation(banner.Name) : "";

    /// <summary>The featured rewards, with their rarity as the level.</summary>
    public List<ResourceRecord> GetSpecialRewardIcons(int bannerID) => TryGetValue(bannerID, out var banner)
        ? [.. banner.SpecialRewards.Select(index => GetRewardGacha(bannerID, index) with { Level = GetRarity(bannerID, index) })]
        : [];

    /// <summary>All rewards, with their rarity as the level; for staff the amount shows the level.</summary>
    public List<ResourceRecord> GetAllRewardIcon(int bannerID) => TryGetValue(bannerID, out var banner)
        ? [.. banner.GachaRewardCollection.Select(reward => reward.GachaReward with
        {
            Level = reward.Rarity,
            Amount = reward.GachaReward.Type == ResourceType.Staff ? reward.GachaReward.Level : reward.GachaReward.Amount,
        })]
        : [];

    /// <summary>The predefined staff that a banner can give.</summary>
    public List<int> GetListStaticStaffWithBannerID(int bannerID) => TryGetValue(bannerID, out var banner)
        ? [.. banner.GachaRewardCollection.Select(reward => reward.GachaReward)
            .Where(reward => reward is { Type: ResourceType.Staff, ItemID: >= 0 }).Select(reward => reward.ItemID)]
        : [];

    GachaRewardRecord? FindReward(int bannerID, int index) => GetValueOrDefault(bannerID)?.GachaRewardCollection.GetValueOrDefault(index);
}

public sealed class GachaRecord
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }
    public ResourceRecord SummonX1Cost { get; init; }
    public ResourceRecord SummonX10Cost { get; init; }

    /// <summary>Added to every draw, once for each pull.</summary>
    [NotNegative] public ResourceRecord ExtraReward { get; init; }

    /// <summary>Indexes of the featured rewards.</summary>
    public int[] SpecialRewards { get; init; }

    public GachaRewardCollection GachaRewardCollection { get; init; }
}

[KeysFromZero]
public sealed class GachaRewardCollection : SubBlueprintByRow<int, GachaRewardRecord>;

public sealed class GachaRewardRecord
{
    public int Index { get; init; }
    [NotNegative] public ResourceRecord GachaReward { get; init; }

    /// <summary>Weight.</summary>
    public float Rate { get; init; }

    public int Rarity { get; init; }
}
