using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// What the player bought, for the server's copy.

/// <summary>All but the lists.</summary>
public sealed class CSUpdateShopNoList(ShopData shop) : CSMessage
{
    [JsonPropertyName("s")] public bool StarterBuy = shop.BoughtStarterPack;
    [JsonPropertyName("b1")] public bool BoughtStarterPack2 = shop.BoughtStarterPack2;
    [JsonPropertyName("b2")] public bool BoughtBaseExpansionPack = shop.BoughtBaseExpansionPack;
    [JsonPropertyName("b3")] public bool BoughtTuningKitPack = shop.BoughtTuningKitPack;
    [JsonPropertyName("s2")] public RepeatablePackage SpecialPack = shop.SpecialPack;
    [JsonPropertyName("m")] public RepeatablePackage MonthlySpecialPack = shop.MonthlySpecialPack;
    [JsonPropertyName("a")] public AttendancePack AttendancePack = shop.AttendancePack;

    public override string GetEvent() => "c3.10";
}

public sealed class CSUpdateShopStarterPack : CSMessage
{
    [JsonPropertyName("b")] public bool Bought = true;

    public override string GetEvent() => "c3.1";
}

/// <summary>One more purchase of a product of cash.</summary>
public sealed class CSIncreasePackPaidCount(int slot) : CSMessage
{
    [JsonPropertyName("i")] public int Id = slot;

    public override string GetEvent() => "c3.2";
}

/// <summary>All timed offers.</summary>
public sealed class CSUpdateDynamicPackages(List<DynamicPackage> packages) : CSMessage
{
    [JsonPropertyName("d")] public List<DynamicPackage> DynamicPackages = packages;

    public override string GetEvent() => "c3.22";
}

public sealed class CSUpdateGachaData(GachaData gacha) : CSMessage
{
    [JsonPropertyName("g")] public GachaData Gacha = gacha;

    public override string GetEvent() => "c7.3";
}
