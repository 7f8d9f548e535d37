/*
 * Carries task lists, achievement points and battle pass progress to the server. The list messages
 * convert their tasks and take the current time while they are constructed, so a message describes
 * the moment it was made and not the moment it leaves. The refresh and battle pass ID checks
 * derive from RCSMessage and have an answer class under the matching s name; the updates are plain
 * messages without callbacks.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Tasks, achievements and battle passes, for the server's copy. Times are Unix seconds.

public sealed class CSUpdateDailyTask(List<TaskData> tasks) : CSMessage
{
    /// <summary>
    /// The list is converted as a whole, so the message does not tell which task changed.
    /// </summary>
    [JsonPropertyName("t")] public List<NetworkTaskData> TaskDatas = tasks.Each(NetworkTaskData.From);
    /// <summary>
    /// Taken from TimeUtils on construction, in seconds, unlike the inherited tc, which is the
    /// device's clock in milliseconds.
    /// </summary>
    [JsonPropertyName("l")] public long LastUpdateTimestamp = TimeUtils.GetCurrentTimestampInSeconds();

    public override string GetEvent() => "c8.0";
}

public sealed class CSUpdateWeeklyTask(List<TaskData> tasks) : CSMessage
{
    [JsonPropertyName("t")] public List<NetworkTaskData> TaskDatas = tasks.Each(NetworkTaskData.From);
    [JsonPropertyName("l")] public long LastUpdateTimestamp = TimeUtils.GetCurrentTimestampInSeconds();

    public override string GetEvent() => "c8.1";
}

public sealed class CSUpdateAchievement(List<TaskData> tasks) : CSMessage
{
    [JsonPropertyName("t")] public List<NetworkTaskData> TasksData = tasks.Each(NetworkTaskData.From);
    [JsonPropertyName("l")] public long LastUpdateTimestamp = TimeUtils.GetCurrentTimestampInSeconds();

    public override string GetEvent() => "c8.2";
}

/// <summary>A new day began for the player.</summary>
public sealed class CSCheckDailyTaskRefresh : RCSMessage
{
    /// <summary>
    /// True from the start and not a constructor parameter: sending the message is itself the
    /// request.
    /// </summary>
    [JsonPropertyName("r")] public bool Refresh = true;

    public override string GetEvent() => "c8.3";
}

public sealed class SCCheckDailyTaskRefresh : SCMessage
{
    /// <summary>
    /// False also when the answer leaves it out, as a bool cannot tell the two apart.
    /// </summary>
    [JsonPropertyName("s")] public bool Success;

    public override string GetEvent() => "s8.3";
}

/// <summary>A new week began for the player.</summary>
public sealed class CSCheckWeeklyTaskRefresh : RCSMessage
{
    [JsonPropertyName("r")] public bool Refresh = true;

    public override string GetEvent() => "c8.4";
}

public sealed class SCCheckWeeklyTaskRefresh : SCMessage
{
    [JsonPropertyName("s")] public bool Success;

    public override string GetEvent() => "s8.4";
}

public sealed class CSUpdateAchievementPoint(int points) : CSMessage
{
    [JsonPropertyName("p")] public int PointAchievement = points;

    public override string GetEvent() => "c8.5";
}

public sealed class CSCheckValidBattlePassID(int battlePassID) : RCSMessage
{
    /// <summary>
    /// The same key i means the pass number here and a yes or no in the answer.
    /// </summary>
    [JsonPropertyName("i")] public int BattlePassID = battlePassID;

    public override string GetEvent() => "c11.0";
}

public sealed class SCCheckValidBattlePassID : SCMessage
{
    /// <summary>
    /// Without the key in the answer this stays false, and the pass counts as not valid.
    /// </summary>
    [JsonPropertyName("i")] public bool IsValid;

    public override string GetEvent() => "s11.0";
}

public sealed class CSUpdateBP(int battlePassID, BattlePassRecord pass) : CSMessage
{
    [JsonPropertyName("i")] public int BattlePassID = battlePassID;
    /// <summary>
    /// The record of the pass in one piece; the three messages below each send a narrower part of
    /// it.
    /// </summary>
    [JsonPropertyName("b")] public NetworkBattlePassRecord BattlePassRecord = NetworkBattlePassRecord.From(pass);

    public override string GetEvent() => "c11.1";
}

public sealed class CSUpdateBPReward(int battlePassID, BattlePassReward reward) : CSMessage
{
    [JsonPropertyName("i")] public int BattlePassID = battlePassID;
    /// <summary>
    /// A single reward, with the pass it belongs to beside it.
    /// </summary>
    [JsonPropertyName("r")] public NetworkBattlePassReward Reward = NetworkBattlePassReward.From(reward);

    public override string GetEvent() => "c11.2";
}

public sealed class CSUpdateBPExp(int battlePassID, int exp) : CSMessage
{
    [JsonPropertyName("i")] public int BattlePassID = battlePassID;
    [JsonPropertyName("e")] public int Exp = exp;

    public override string GetEvent() => "c11.3";
}

/// <param name="type">The kind of missions.</param>
public sealed class CSUpdateBPMission(int battlePassID, int type, List<TaskData> missions) : CSMessage
{
    [JsonPropertyName("i")] public int BattlePassID = battlePassID;
    [JsonPropertyName("t")] public int Type = type;
    /// <summary>
    /// The tasks go under t2 because t already holds the kind of missions; in the daily and weekly
    /// messages t is the task list.
    /// </summary>
    [JsonPropertyName("t2")] public List<NetworkTaskData> TaskDatas = missions.Each(NetworkTaskData.From);
    [JsonPropertyName("l")] public long LastUpdateTimestamp = TimeUtils.GetCurrentTimestampInSeconds();

    public override string GetEvent() => "c11.4";
}
