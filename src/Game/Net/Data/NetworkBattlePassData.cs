/*
 * Translates battle pass progress between the game's own classes and their JSON form. From goes
 * down the tree, from the whole data to each season, its received rewards and its three mission
 * lists, and ToLocal builds the same tree in the other direction. Single tasks are left to
 * NetworkTaskData. A field must be named in both directions, or its value is lost on a round trip.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

public sealed class NetworkBattlePassData
{
    [JsonPropertyName("b")] public List<NetworkBattlePassRecord>? BattlePassRecords;

    public static NetworkBattlePassData From(BattlePassData local) =>
        new() { BattlePassRecords = local.BattlePassRecords.EachIfAny(NetworkBattlePassRecord.From) };

    public BattlePassData ToLocal() => new() { BattlePassRecords = BattlePassRecords.EachIfAny(record => record.ToLocal())! };
}

/// <summary>One season.</summary>
public sealed class NetworkBattlePassRecord
{
    [JsonPropertyName("i")] public int ID;

    /// <summary>Unix seconds.</summary>
    [JsonPropertyName("t")] public long StartTime;
    /// <summary>
    /// The key i is taken by ID, hence i2. Saved or sent data depends on the keys and not on the C#
    /// names, so a field may be renamed but its key may not.
    /// </summary>
    [JsonPropertyName("i2")] public bool IsUpgradePass;
    [JsonPropertyName("e")] public int Exp;
    [JsonPropertyName("b")] public NetworkBattlePassReward? BattlePassReward;
    [JsonPropertyName("b2")] public NetworkBattlePassMission? BattlePassMission;

    /// <summary>
    /// Needs a season with both its reward and its mission part, since the nested From methods read
    /// their fields at once and throw on null.
    /// </summary>
    public static NetworkBattlePassRecord From(BattlePassRecord local) => new()
    {
        ID = local.ID,
        StartTime = local.StartTime,
        IsUpgradePass = local.IsUpgradePass,
        Exp = local.Exp,
        BattlePassReward = NetworkBattlePassReward.From(local.BattlePassReward),
        BattlePassMission = NetworkBattlePassMission.From(local.BattlePassMission),
    };

    /// <summary>
    /// A reward or mission part that is missing from the payload comes out as null: the ?. skips
    /// the call, and the ! only silences the warning without checking anything at run time.
    /// </summary>
    public BattlePassRecord ToLocal() => new()
    {
        ID = ID,
        StartTime = StartTime,
        IsUpgradePass = IsUpgradePass,
        Exp = Exp,
        BattlePassReward = BattlePassReward?.ToLocal()!,
        BattlePassMission = BattlePassMission?.ToLocal()!,
    };
}

/// <summary>The steps whose rewards were received.</summary>
public sealed class NetworkBattlePassReward
{
    [JsonPropertyName("c")] public List<int>? ReceivedCommonRewards;
    [JsonPropertyName("p")] public List<int>? ReceivedPremiumRewards;

    public static NetworkBattlePassReward From(BattlePassReward local) =>
        new() { ReceivedCommonRewards = local.ReceivedCommonRewards.Copy(), ReceivedPremiumRewards = local.ReceivedPremiumRewards.Copy() };

    public BattlePassReward ToLocal() =>
        new() { ReceivedCommonRewards = ReceivedCommonRewards.Copy()!, ReceivedPremiumRewards = ReceivedPremiumRewards.Copy()! };
}

public sealed class NetworkBattlePassMission
{
    [JsonPropertyName("d")] public List<NetworkTaskData>? DailyMissions;
    [JsonPropertyName("w")] public List<NetworkTaskData>? WeeklyMissions;
    [JsonPropertyName("s")] public List<NetworkTaskData>? SeasonalMissions;

    public static NetworkBattlePassMission From(BattlePassMission local) => new()
    {
        DailyMissions = local.DailyMissions.EachIfAny(NetworkTaskData.From),
        WeeklyMissions = local.WeeklyMissions.EachIfAny(NetworkTaskData.From),
        SeasonalMissions = local.SeasonalMissions.EachIfAny(NetworkTaskData.From),
    };

    /// <summary>
    /// All three lists have the same element type, so mixing two of them up would still compile,
    /// and daily tasks would come back as weekly ones.
    /// </summary>
    public BattlePassMission ToLocal() => new()
    {
        DailyMissions = DailyMissions.EachIfAny(task => task.ToLocal())!,
        WeeklyMissions = WeeklyMissions.EachIfAny(task => task.ToLocal())!,
        SeasonalMissions = SeasonalMissions.EachIfAny(task => task.ToLocal())!,
    };
}
