using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>What the player has bought. Times are Unix seconds.</summary>
public sealed class NetworkShopData
{
    [JsonPropertyName("s")] public bool StarterBuy;
    [JsonPropertyName("b1")] public bool BoughtStarterPack2;
    [JsonPropertyName("b2")] public bool BoughtBaseExpansionPack;
    [JsonPropertyName("b3")] public bool BoughtTuningKitPack;
    [JsonPropertyName("s2")] public NwRepeatablePackage? SpecialPack;
    [JsonPropertyName("m")] public NwRepeatablePackage? MonthlySpecialPack;

    /// <summary>By position.</summary>
    [JsonPropertyName("c")] public List<NetworkCashPackage>? Cashes;
    [JsonPropertyName("d")] public List<NwDynamicPackage>? DynamicPackages;
    [JsonPropertyName("a")] public NwAttendancePack? AttendancePack;

    public static NetworkShopData From(ShopData local) => new()
    {
        StarterBuy = local.BoughtStarterPack,
        BoughtStarterPack2 = local.BoughtStarterPack2,
        BoughtBaseExpansionPack = local.BoughtBaseExpansionPack,
        BoughtTuningKitPack = local.BoughtTuningKitPack,
        SpecialPack = NwRepeatablePackage.From(local.SpecialPack),
        MonthlySpecialPack = NwRepeatablePackage.From(local.MonthlySpecialPack),
        Cashes = local.Cashes.Each(NetworkCashPackage.From),
        DynamicPackages = local.DynamicPackages.Each(NwDynamicPackage.From),
        AttendancePack = NwAttendancePack.From(local.AttendancePack),
    };

    public ShopData ToLocal() => new()
    {
        BoughtStarterPack = StarterBuy,
        BoughtStarterPack2 = BoughtStarterPack2,
        BoughtBaseExpansionPack = BoughtBaseExpansionPack,
        BoughtTuningKitPack = BoughtTuningKitPack,
        SpecialPack = SpecialPack?.ToLocal()!,
        MonthlySpecialPack = MonthlySpecialPack?.ToLocal()!,
        Cashes = Cashes.Each(package => package.ToLocal()),
        DynamicPackages = DynamicPackages.Each(package => package.ToLocal()),
        AttendancePack = AttendancePack?.ToLocal()!,
    };
}

/// <summary>A pack that can be bought several times in each period.</summary>
public sealed class NwRepeatablePackage
{
    [JsonPropertyName("i")] public int ID;

    /// <summary>The period that runs.</summary>
    [JsonPropertyName("c")] public int Currently;
    [JsonPropertyName("b")] public int BoughtTimesPeriod;

    public static NwRepeatablePackage From(RepeatablePackage local) =>
        new() { ID = local.ID, Currently = local.Currently, BoughtTimesPeriod = local.BoughtTimesPeriod };

    public RepeatablePackage ToLocal() => new(ID) { Currently = Currently, BoughtTimesPeriod = BoughtTimesPeriod };
}

public sealed class NwAttendancePack
{
    [JsonPropertyName("i")] public int ID;
    [JsonPropertyName("b")] public long BoughtTimestamp;

    /// <summary>Days.</summary>
    [JsonPropertyName("a")] public List<int>? AttendanceChecks;

    public static NwAttendancePack From(AttendancePack local) =>
        new() { ID = local.ID, BoughtTimestamp = local.BoughtTimestamp, AttendanceChecks = local.AttendanceChecks.Copy() };

    public AttendancePack ToLocal() => new(ID) { BoughtTimestamp = BoughtTimestamp, AttendanceChecks = AttendanceChecks.Copy()! };
}

public sealed class NetworkCashPackage
{
    [JsonPropertyName("p")] public int PaidTimes;

    public static NetworkCashPackage From(CashPackage local) => new() { PaidTimes = local.PaidTimes };

    public CashPackage ToLocal() => new() { PaidTimes = PaidTimes };
}

/// <summary>An offer that shows for some time.</summary>
public sealed class NwDynamicPackage
{
    [JsonPropertyName("i")] public int ID;
    [JsonPropertyName("s")] public int SubID;
    [JsonPropertyName("b1")] public long BeginShowTimestamp;
    [JsonPropertyName("b2")] public bool Bought;
    [JsonPropertyName("o")] public bool Overdue;
    [JsonPropertyName("l")] public bool LastChanceShow;

    public static NwDynamicPackage From(DynamicPackage local) => new()
    {
        ID = local.ID,
        SubID = local.SubID,
        BeginShowTimestamp = local.BeginShowTimestamp,
        Bought = local.Bought,
        Overdue = local.Overdue,
        LastChanceShow = local.LastChanceShow,
    };

    public DynamicPackage ToLocal() => new(ID, SubID, BeginShowTimestamp) { Bought = Bought, Overdue = Overdue, LastChanceShow = LastChanceShow };
}
