namespace Drellix.Game.PlayerData.Records;

/// <summary>How far a task has come.</summary>
public enum TaskStatus { None, New, Doing, Complete, Received }

public sealed class PlayerTasksData : IData
{
    public TaskCollectionData DailyTaskCollectionData { get; set; }

    public TaskCollectionData WeeklyTaskCollectionData { get; set; }

    public TaskCollectionData AchievementsData { get; set; }

    public int PointAchievement { get; set; }

    public void Init() => Validate();

    public void Validate()
    {
        (DailyTaskCollectionData ??= new()).Validate();
        (WeeklyTaskCollectionData ??= new()).Validate();
        (AchievementsData ??= new()).Validate();
    }

    public void ResetDaily() => DailyTaskCollectionData.Reset();

    public void ResetWeekly() => WeeklyTaskCollectionData.Reset();
}

public sealed class TaskCollectionData
{
    public List<TaskData> TasksData { get; set; } = [];

    public void Validate() => TasksData = StoredList.Mend(TasksData);

    public void Reset() => TasksData = [];
}

/// <summary>A task, achievement or mission of the battle pass.</summary>
public sealed class TaskData
{
    [Lenient] public int ID { get; set; }

    [Lenient] public int CurrentProgress { get; set; }

    /// <summary>A <see cref="TaskStatus"/> as a number.</summary>
    [Lenient] public int MissionStatus { get; set; }

    /// <summary>The tier of an achievement that is being worked on.</summary>
    [Lenient] public int DoingLevel { get; set; }
}
