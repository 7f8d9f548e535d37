using System.Text.Json.Serialization;
using Drellix.Game.UI.Social;

namespace Drellix.Game.Net.Data;

/// <summary>The player's own place.</summary>
public sealed class MyRankingInfo
{
    [JsonPropertyName("r1")] public int rank;
    [JsonPropertyName("r2")] public float rankRange;

    /// <summary>What the ranking counts.</summary>
    [JsonPropertyName("f")] public long factorValue;
}

[Gapless]
public sealed class RankingInfo
{
    [JsonPropertyName("c")] public int code;
    [JsonPropertyName("n")] public string? name;
    [JsonPropertyName("a1")] public int avatarID;
    [JsonPropertyName("a2")] public int accountLevel;
    [JsonPropertyName("f")] public long factorValue;
    [JsonPropertyName("g")] public string? guildName;
    [JsonPropertyName("c2")] public string? country;
}

/// <summary>The card of another player.</summary>
public sealed class NWOtherPlayerInfo
{
    [JsonPropertyName("n")] public string? Name;
    [JsonPropertyName("c")] public int Code;
    [JsonPropertyName("c2")] public string? CountryCode;
    [JsonPropertyName("a1")] public int AvatarID;

    /// <summary>The picture of a linked account.</summary>
    [JsonPropertyName("a2")] public string? AvatarFBURL;
    [JsonPropertyName("l")] public int LevelStars;
    [JsonPropertyName("a3")] public int AchievementPoints;
    [JsonPropertyName("p")] public int Power;
    [JsonPropertyName("v")] public int VipPoint;
    [JsonPropertyName("s")] public List<NWSlotInfoModel>? Slots;
}

/// <summary>A place in the squad of another player.</summary>
[Gapless]
public sealed class NWSlotInfoModel
{
    [JsonPropertyName("i")] public int Index;
    [JsonPropertyName("v1")] public int VehicleID;
    [JsonPropertyName("v2")] public int VehicleLevel;

    public SlotInfoModel ToLocal() => new() { Index = Index, VehicleID = VehicleID, VehicleLevel = VehicleLevel };
}
