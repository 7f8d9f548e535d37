using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Parts of the player's record for the server's copy.

/// <summary>Replaces the server's copy of the player, and counts as a change.</summary>
public sealed class CSUpdateSelfData(NetworkUserRecord record) : CSMessage
{
    [JsonPropertyName("n")] public NetworkUserRecord NwRecord = record;

    public override string GetEvent() => "c2.02";
}

/// <summary>The same after the two copies were compared: the number of changes stays.</summary>
public sealed class CSUpdateValidatedSelfData(NetworkUserRecord record) : CSMessage
{
    [JsonPropertyName("n")] public NetworkUserRecord NwRecord = record;

    public override string GetEvent() => "c2.03";
}

public sealed class CSUpdatePlayerInfo(UserInfo info) : CSMessage
{
    [JsonPropertyName("i")] public UserInfo Infor = info;

    public override string GetEvent() => "c1.3";
}

public sealed class CSSaveTutorialStep(int step) : CSMessage
{
    [JsonPropertyName("s")] public int Step = step;

    public override string GetEvent() => "c2.1";
}

public sealed class CSUpdateMixData(MixData mix) : CSMessage
{
    [JsonPropertyName("m")] public MixData Mix = mix;

    public override string GetEvent() => "c2.8";
}

public sealed class CSUpdateRewardData(RewardData reward) : CSMessage
{
    [JsonPropertyName("r1")] public RewardData Reward = reward;

    public override string GetEvent() => "c2.9";
}

public sealed class CSUpdateTimeData(TimeData time) : CSMessage
{
    [JsonPropertyName("t")] public TimeData Time = time;

    public override string GetEvent() => "c3.0";
}

public sealed class CSUpdateNotifyData(NotifyData notify) : CSMessage
{
    [JsonPropertyName("n")] public NotifyData NotifyData = notify;

    public override string GetEvent() => "c3.3";
}

public sealed class CSUpdateMissionData(MissionData mission) : CSMessage
{
    [JsonPropertyName("m")] public MissionData Mission = mission;

    public override string GetEvent() => "c6.0";
}

public sealed class CSUpdateMarked(bool marked) : CSMessage
{
    [JsonPropertyName("m")] public bool Marked = marked;

    public override string GetEvent() => "c12.3";
}
