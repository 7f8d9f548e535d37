using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Tasks, achievements and the battle pass for the server's copy.

/// <summary>Tasks that changed.</summary>
public abstract class TaskListMessage(List<TaskData> tasks) : CSMessage
{
    [JsonPropertyName("l")] public long LastUpdateTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
    [JsonPropertyName("t")] public List<TaskData> TaskDatas = tasks;
}

public sealed class CSUpdateDailyTask(List<TaskData> tasks) : TaskListMessage(tasks)
{
    public override string GetEvent() => "c8.0";
}

public sealed class CSUpdateWeeklyTask(List<TaskData> tasks) : TaskListMessage(tasks)
{
    public override string GetEvent() => "c8.1";
}

public sealed class CSUpdateAchievement(List<TaskData> tasks) : TaskListMessage(tasks)
{
    public override string GetEvent() => "c8.2";
}

public sealed class CSCheckDailyTaskRefresh : CSMessage
{
    [JsonPropertyName("r")] public bool Refresh = true;

    public override string GetEvent() => "c8.3";
}

public sealed class CSCheckWeeklyTaskRefresh : CSMessage
{
    [JsonPropertyName("r")] public bool Refresh = true;

    public override string GetEvent() => "c8.4";
}

public sealed class CSUpdateAchievementPoint(int points) : CSMessage
{
    [JsonPropertyName("p")] public int PointAchievement = points;

    public override string GetEvent() => "c8.5";
}

public sealed class CSUpdateBP(BattlePassRecord pass) : CSMessage
{
    [JsonPropertyName("i")] public int ID = pass.ID;
    [JsonPropertyName("b")] public BattlePassRecord BattlePass = pass;

    public override string GetEvent() => "c11.1";
}

public sealed class CSUpdateBPReward(int battlePassID, BattlePassReward reward) : CSMessage
{
    [JsonPropertyName("i")] public int ID = battlePassID;
    [JsonPropertyName("r")] public BattlePassReward Reward = reward;

    public override string GetEvent() => "c11.2";
}

public sealed class CSUpdateBPExp(int battlePassID, int exp) : CSMessage
{
    [JsonPropertyName("i")] public int ID = battlePassID;
    [JsonPropertyName("e")] public int Exp = exp;

    public override string GetEvent() => "c11.3";
}

public sealed class CSUpdateBPMission(int battlePassID, TaskMissionType type, List<TaskData> tasks) : CSMessage
{
    [JsonPropertyName("i")] public int ID = battlePassID;
    [JsonPropertyName("t")] public TaskMissionType Type = type;
    [JsonPropertyName("l")] public long LastUpdateTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
    [JsonPropertyName("t2")] public List<TaskData> Tasks = tasks;

    public override string GetEvent() => "c11.4";
}
