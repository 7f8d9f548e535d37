using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>Tasks of the day and the week, and achievements.</summary>
public sealed class NetworkTasksData
{
    [JsonPropertyName("d")] public NetworkTaskCollectionData? DailyTaskCollectionData;
    [JsonPropertyName("w")] public NetworkTaskCollectionData? WeeklyTaskCollectionData;
    [JsonPropertyName("a")] public NetworkTaskCollectionData? AchievementsData;
    [JsonPropertyName("p")] public int PointAchievement;

    public static NetworkTasksData From(PlayerTasksData local) => new()
    {
        DailyTaskCollectionData = NetworkTaskCollectionData.From(local.DailyTaskCollectionData),
        WeeklyTaskCollectionData = NetworkTaskCollectionData.From(local.WeeklyTaskCollectionData),
        AchievementsData = NetworkTaskCollectionData.From(local.AchievementsData),
        PointAchievement = local.PointAchievement,
    };

    public PlayerTasksData ToLocal() => new()
    {
        DailyTaskCollectionData = DailyTaskCollectionData?.ToLocal()!,
        WeeklyTaskCollectionData = WeeklyTaskCollectionData?.ToLocal()!,
        AchievementsData = AchievementsData?.ToLocal()!,
        PointAchievement = PointAchievement,
    };
}

public sealed class NetworkTaskCollectionData
{
    [JsonPropertyName("t")] public List<NetworkTaskData>? TasksData;

    public static NetworkTaskCollectionData From(TaskCollectionData local) => new() { TasksData = local.TasksData.EachIfAny(NetworkTaskData.From) };

    public TaskCollectionData ToLocal() => new() { TasksData = TasksData.Each(task => task.ToLocal()) };
}

/// <summary>A task, an achievement or a mission of a battle pass.</summary>
public sealed class NetworkTaskData
{
    [JsonPropertyName("i")] public int ID;
    [JsonPropertyName("c")] public int CurrentProgress;

    /// <summary>A <see cref="PlayerData.Records.TaskStatus"/> as a number.</summary>
    [JsonPropertyName("m")] public int MissionStatus;

    /// <summary>Of a task with several stages.</summary>
    [JsonPropertyName("d")] public int DoingLevel;

    public static NetworkTaskData From(TaskData local) =>
        new() { ID = local.ID, CurrentProgress = local.CurrentProgress, MissionStatus = local.MissionStatus, DoingLevel = local.DoingLevel };

    public TaskData ToLocal() => new() { ID = ID, CurrentProgress = CurrentProgress, MissionStatus = MissionStatus, DoingLevel = DoingLevel };
}
