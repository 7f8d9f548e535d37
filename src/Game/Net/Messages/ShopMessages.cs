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
