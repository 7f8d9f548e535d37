/*
 * Sends the player's mission record and asks for points, rankings and cups. Events numbered 6 deal
 * with the record and its refresh, those numbered 15 with what the server counts.
 * SCRemindEndMission is not asked for and goes straight to NetworkMessageManager.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// The resource missions: the player's own record of them, and the points and cups that the server keeps.

public sealed class CSUpdateMissionData(MissionData mission) : CSMessage
{
    /// <summary>
    /// Converted in the constructor, so finish changing the mission before building the message.
    /// </summary>
    [JsonPropertyName("m")] public NetworkMissionData MissionData = NetworkMissionData.From(mission);

    public override string GetEvent() => "c6.0";
}

public sealed class CSCheckMissionRefresh(long lastViewTimestamp) : RCSMessage
{
    [JsonPropertyName("l")] public long LastViewTimestamp = lastViewTimestamp;

    public override string GetEvent() => "c6.1";
}

public sealed class SCCheckMissionRefresh : SCMessage
{
    [JsonPropertyName("s")] public bool Success;

    public override string GetEvent() => "s6.1";
}

public sealed class CSGetMissionPoint(int missionID) : RCSMessage
{
    [JsonPropertyName("m")] public int MissionID = missionID;

    public override string GetEvent() => "c15.0";
}

public sealed class SCGetMissionPoint : SCMessage
{
    [JsonPropertyName("p")] public int Point;

    public override string GetEvent() => "s15.0";
}

public sealed class CSAddMissionPoint(int missionID, int percent, int level) : RCSMessage
{
    [JsonPropertyName("m")] public int MissionID = missionID;
    [JsonPropertyName("p")] public int Percent = percent;
    [JsonPropertyName("l")] public int Level = level;

    public override string GetEvent() => "c15.1";
}

/// <summary>
/// Answers CSAddMissionPoint, as the number 15.1 shows; the class name turns the words around.
/// </summary>
public sealed class SCGetAddPoint : SCMessage
{
    [JsonPropertyName("p")] public int Point;

    public override string GetEvent() => "s15.1";
}

public sealed class CSGetMissionRanking(int missionID) : RCSMessage
{
    [JsonPropertyName("m")] public int missionID = missionID;

    public override string GetEvent() => "c15.2";
}

public sealed class SCGetMissionRanking : SCMessage
{
    [JsonPropertyName("m")] public MyRankingInfo? myRankInfo;
    [JsonPropertyName("r")] public List<RankingInfo>? rankInfos;

    public override string GetEvent() => "s15.2";
}

public sealed class SCRemindEndMission : SCMessage
{
    /// <summary>Unix seconds.</summary>
    [JsonPropertyName("t")] public long TimeEndMission;

    public override string GetEvent() => "s15.3";

    /// <summary>
    /// Hands on the end time as it came, in seconds, so a comparison with milliseconds needs a
    /// conversion first.
    /// </summary>
    public override void OnData() => NetworkMessageManager.Instance?.RemindEndMission(TimeEndMission);
}

public sealed class CSGetMissionCup(int playerID) : RCSMessage
{
    [JsonPropertyName("i")] public int PlayerID = playerID;

    public override string GetEvent() => "c15.4";
}

public sealed class SCGetMissionCup : SCMessage
{
    /// <summary>By mission, then by kind of cup. The server may leave out whatever nobody has won.</summary>
    [JsonPropertyName("c")]
    public int[][] CupCount
    {
        get;
        // Turns null into empty arrays on both levels, so readers can loop without null checks:
        // [[3,1],null] becomes [[3,1],[]]. Lengths are not evened out, so check an index before
        // using it. If the key is missing the setter does not run, and the empty initial value
        // stays.
        set => field = Array.ConvertAll(value ?? [], static int[] (int[]? mission) => mission ?? []);
    } = [];

    public override string GetEvent() => "s15.4";
}
