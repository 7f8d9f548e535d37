/*
 * Pairs each ranking question with its answer by event name alone: RCSMessage turns the c into s,
 * so c12.0 waits for s12.0. NetworkEventSO creates one instance of each answer class to learn its
 * name, so these classes need a parameterless constructor and a name that no other answer uses.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Rankings, the cards of other players, and what this player is ranked by.

public sealed class CSGetLeaderBoard(int rankingType) : RCSMessage
{
    public const int Power = 0, AchievementPoints = 1;

    /// <summary>
    /// Takes one of the constants above; nothing checks it. On the right stands the constructor's
    /// parameter, not the field.
    /// </summary>
    [JsonPropertyName("r")] public int rankingType = rankingType;

    public override string GetEvent() => "c12.0";
}

public sealed class SCGetLeaderBoard : SCMessage
{
    /// <summary>
    /// Null when the answer leaves it out, so the callback has to check.
    /// </summary>
    [JsonPropertyName("m")] public MyRankingInfo? myRankInfo;
    [JsonPropertyName("r")] public List<RankingInfo>? rankInfos;

    public override string GetEvent() => "s12.0";
}

public sealed class CSGetOtherPlayerInfo(int code) : RCSMessage
{
    [JsonPropertyName("c")] public int code = code;

    public override string GetEvent() => "c12.1";
}

public sealed class SCGetOtherPlayerInfo : SCMessage
{
    [JsonPropertyName("d")] public NWOtherPlayerInfo? data;

    public override string GetEvent() => "s12.1";
}

public sealed class CSUpdatePower(int power) : RCSMessage
{
    [JsonPropertyName("p")] public int power = power;

    public override string GetEvent() => "c12.2";
}

/// <summary>The owner of older guns has got the one-time compensation.</summary>
public sealed class CSUpdateMarked(bool marked) : CSMessage
{
    [JsonPropertyName("m")] public bool Marked = marked;

    public override string GetEvent() => "c12.3";
}

public sealed class CSGetVipPoint : RCSMessage
{
    public override string GetEvent() => "c14.0";
}

public sealed class SCGetVipPoint : SCMessage
{
    [JsonPropertyName("v")] public int vipPoint;

    public override string GetEvent() => "s14.0";
}
