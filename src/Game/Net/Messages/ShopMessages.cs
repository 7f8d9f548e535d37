/*
 * Carries shop and time records to the server, each message filled from the game's data while it
 * is constructed. Those derived from RCSMessage can take callbacks for an answer or its absence;
 * the two plain CSMessage ones, c3.10 and c3.22, have none.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// When things last happened and what the player bought, for the server's copy.

public sealed class CSUpdateTimeData(TimeData time) : RCSMessage
{
    /// <summary>
    /// The conversion runs once, on construction, and not when the message is sent.
    /// </summary>
    [JsonPropertyName("t")] public NetworkTimeData Time = NetworkTimeData.From(time);

    public override string GetEvent() => "c3.0";
}

public sealed class CSUpdateShopStarterPack(bool bought) : RCSMessage
{
    [JsonPropertyName("b")] public bool Bought = bought;

    public override string GetEvent() => "c3.1";
}

public sealed class CSIncreasePackPaidCount(int id) : RCSMessage
{
    /// <summary>
    /// Only the id travels, not the new count.
    /// </summary>
    [JsonPropertyName("i")] public int Id = id;

    public override string GetEvent() => "c3.2";
}

public sealed class CSUpdateNotifyData(NotifyData notify) : RCSMessage
{
    [JsonPropertyName("n")] public NetworkNotifyData NotifyData = NetworkNotifyData.From(notify);

    public override string GetEvent() => "c3.3";
}

/// <summary>All but the lists.</summary>
public sealed class CSUpdateShopNoList(ShopData shop) : CSMessage
{
    /// <summary>
    /// The keys do not follow the names: s is the first starter pack and b1 the second, while s2
    /// below is the special pack.
    /// </summary>
    [JsonPropertyName("s")] public bool StarterBuy { get; } = shop.BoughtStarterPack;

    [JsonPropertyName("b1")] public bool BoughtStarterPack2 { get; } = shop.BoughtStarterPack2;

    [JsonPropertyName("b2")] public bool BoughtBaseExpansionPack { get; } = shop.BoughtBaseExpansionPack;

    [JsonPropertyName("b3")] public bool BoughtTuningKitPack { get; } = shop.BoughtTuningKitPack;

    [JsonPropertyName("s2")] public NwRepeatablePackage SpecialPack { get; } = NwRepeatablePackage.From(shop.SpecialPack);

    [JsonPropertyName("m")] public NwRepeatablePackage MonthlySpecialPack { get; } = NwRepeatablePackage.From(shop.MonthlySpecialPack);

    [JsonPropertyName("a")] public NwAttendancePack AttendancePack { get; } = NwAttendancePack.From(shop.AttendancePack);

    public override string GetEvent() => "c3.10";
}

public sealed class CSUpdateDynamicPackages(List<DynamicPackage> packages) : CSMessage
{
    /// <summary>
    /// Holds an entry for the whole list passed in, not only for the package that changed.
    /// </summary>
    [JsonPropertyName("d")] public List<NwDynamicPackage> DynamicPackages = packages.Each(NwDynamicPackage.From);

    public override string GetEvent() => "c3.22";
}
