/*
 * Converts the number of free staff spins, and single draws with their rewards, between the game's
 * classes and their JSON form. A NwGachaPack hands each reward on to NwResourceReward, which
 * carries four numbers over unchanged.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

public sealed class NetworkGachaData
{
    [JsonPropertyName("s")] public int StaffFreeSpins;

    public static NetworkGachaData From(GachaData local) => new() { StaffFreeSpins = local.StaffFreeSpins };

    /// <summary>
    /// A counter added to GachaData needs a line here and in From, or it comes back with its
    /// default value.
    /// </summary>
    public GachaData ToLocal() => new() { StaffFreeSpins = StaffFreeSpins };
}

/// <summary>One draw.</summary>
[Gapless]
public sealed class NwGachaPack
{
    /// <summary>Unix seconds.</summary>
    [JsonPropertyName("t")] public long Time;
    [JsonPropertyName("r")] public List<NwResourceReward>? Rewards;
    [JsonPropertyName("b")] public int BannerID;

    public static NwGachaPack From(GachaPack local) =>
        new() { Time = local.Time, Rewards = local.Rewards.Each(NwResourceReward.From), BannerID = local.BannerID };

    public GachaPack ToLocal() => new() { Time = Time, Rewards = Rewards.Each(reward => reward.ToLocal()), BannerID = BannerID };
}

[Gapless]
public sealed class NwResourceReward
{
    /// <summary>A <see cref="ResourceType"/> as a number.</summary>
    [JsonPropertyName("t")] public short Type;
    [JsonPropertyName("i")] public int ItemID;
    [JsonPropertyName("a")] public int Amount;
    [JsonPropertyName("l")] public int Level;

    /// <summary>
    /// The type is a number on both sides and needs no cast, unlike in NetworkFriendGift, where the
    /// local side has an enum.
    /// </summary>
    public static NwResourceReward From(ResourceReward local) => new() { Type = local.Type, ItemID = local.ItemID, Amount = local.Amount, Level = local.Level };

    public ResourceReward ToLocal() => new() { Type = Type, ItemID = ItemID, Amount = Amount, Level = Level };
}
