/*
 * Converts the energy purchases of the day, two advertisement packages and the marks of unseen
 * passives between the game's classes and their JSON form. NetworkMixData hands each part to the
 * class for it, in both directions.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>Daily counters and marks of new skills.</summary>
public sealed class NetworkMixData
{
    [JsonPropertyName("e")] public int EnergyBoughtToday;
    [JsonPropertyName("a")] public NetworkAdsPackage? AdsPack;
    [JsonPropertyName("d")] public NetworkAdsPackage? DailyAdsPack;
    [JsonPropertyName("n")] public NetworkNotifyData? Notify;

    /// <summary>
    /// Both packages and NotifyData must be present, as the nested From methods read them at once.
    /// ToLocal is more lenient and leaves a missing part null.
    /// </summary>
    public static NetworkMixData From(MixData local) => new()
    {
        EnergyBoughtToday = local.EnergyBoughtTimesThisDay,
        AdsPack = NetworkAdsPackage.From(local.AdsPack),
        DailyAdsPack = NetworkAdsPackage.From(local.DailyAdsPack),
        Notify = NetworkNotifyData.From(local.NotifyData),
    };

    public MixData ToLocal() => new()
    {
        EnergyBoughtTimesThisDay = EnergyBoughtToday,
        AdsPack = AdsPack?.ToLocal()!,
        DailyAdsPack = DailyAdsPack?.ToLocal()!,
        NotifyData = Notify?.ToLocal()!,
    };
}

/// <summary>
/// Serves AdsPack and DailyAdsPack alike. Nothing inside tells which one it is, so only the field
/// that holds it does.
/// </summary>
public sealed class NetworkAdsPackage
{
    [JsonPropertyName("a")] public int AdsViewedToday;
    [JsonPropertyName("t")] public int TotalViewed;

    /// <summary>When the last one was watched.</summary>
    [JsonPropertyName("l")] public long LVT;
    [JsonPropertyName("c")] public bool Completed;

    public static NetworkAdsPackage From(AdsPackage local) =>
        new() { AdsViewedToday = local.AdsViewedToday, TotalViewed = local.TotalViewed, LVT = local.LastViewTimestamp, Completed = local.Completed };

    public AdsPackage ToLocal() => new() { AdsViewedToday = AdsViewedToday, TotalViewed = TotalViewed, LastViewTimestamp = LVT, Completed = Completed };
}

public sealed class NetworkNotifyData
{
    /// <summary>By vehicle, the passives that the player has not looked at.</summary>
    [JsonPropertyName("v")] public Dictionary<int, List<int>?>? VehicleNewSkill = [];

    public static NetworkNotifyData From(NotifyData local) => new() { VehicleNewSkill = Copy(local.VehicleNewSkill) };

    public NotifyData ToLocal() => new() { VehicleNewSkill = Copy(VehicleNewSkill)! };

    /// <summary>
    /// Builds a new dictionary, so vehicles added to one side later do not appear on the other. A
    /// null table stays null, and { 3: [1, 2] } keeps its key 3 with the list passed through the
    /// list helper.
    /// </summary>
    static Dictionary<int, List<int>?>? Copy(Dictionary<int, List<int>?>? skills) => skills?.ToDictionary(entry => entry.Key, entry => entry.Value.Copy());
}
