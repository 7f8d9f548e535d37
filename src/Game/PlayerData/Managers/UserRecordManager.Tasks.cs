/*
 * Keeps the progress of daily and weekly tasks and pays out their rewards. Both kinds run through
 * the same private methods; a TaskGroup gives these the table, the stored list, the reason for the
 * grant and the message to send. An entry is made at the first progress, becomes Complete at the
 * goal and Received once its reward is claimed. Changes are made in the stored entry first and
 * then sent through Mirror.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.PlayerData.Managers;

// Tasks of the day and of the week. One without an entry has no progress yet.

public sealed partial class UserRecordManager
{
    [Inject] readonly DailyTaskBlueprint _dailyTasks;
    [Inject] readonly WeeklyTaskBlueprint _weeklyTasks;

    /// <summary>
    /// Built anew at each read, so it holds the list that Data has at that moment. Don't keep one
    /// across a reset of the tasks.
    /// </summary>
    TaskGroup DailyTasks => new(_dailyTasks, Data.TasksData.DailyTaskCollectionData.TasksData, "daily_task", static tasks => new CSUpdateDailyTask(tasks));

    TaskGroup WeeklyTasks => new(_weeklyTasks, Data.TasksData.WeeklyTaskCollectionData.TasksData, "weekly_task", static tasks => new CSUpdateWeeklyTask(tasks));

    public void UpdateDailyMissionProgress(int id, int progressAddAmount, TaskStatus newStatus) => UpdateTask(DailyTasks, id, progressAddAmount, newStatus);

    public void UpdateWeeklyMissionProgress(int id, int progressAddAmount, TaskStatus newStatus) => UpdateTask(WeeklyTasks, id, progressAddAmount, newStatus);

    /// <summary>
    /// Returns false for a task without an entry, with progress 0, status Doing and level 0, so a
    /// caller can show it as just begun.
    /// </summary>
    public bool GetDailyMissionProgressAndStatus(int dailyMissionId, out int progress, out TaskStatus status, out int doingLevel) =>
        ReadTask(DailyTasks.Tasks, dailyMissionId, out progress, out status, out doingLevel);

    public bool GetWeeklyMissionProgressAndStatus(int weeklyMissionId, out int progress, out TaskStatus status, out int doingLevel) =>
        ReadTask(WeeklyTasks.Tasks, weeklyMissionId, out progress, out status, out doingLevel);

    /// <summary>
    /// Counts stored entries only. A task without progress is missing even from the count for
    /// Doing.
    /// </summary>
    public int GetDailyMissionStatusCount(TaskStatus taskStatus) => CountStatus(DailyTasks.Tasks, taskStatus);

    public int GetWeeklyMissionStatusCount(TaskStatus taskStatus) => CountStatus(WeeklyTasks.Tasks, taskStatus);

    /// <summary>
    /// Counts rows of the table, whether or not the player has begun them.
    /// </summary>
    public int GetTotalDailyMission() => _dailyTasks.Count(task => task.Available);

    public int GetTotalWeeklyMission() => _weeklyTasks.Count(task => task.Available);

    public void ReceiveDailyTaskResource(int id) => ReceiveTask(DailyTasks, id);

    public void ReceiveWeeklyTaskResource(int id) => ReceiveTask(WeeklyTasks, id);

    /// <returns>The rewards task by task; null when no task was complete.</returns>
    public ResourceRecord[]? ClaimAllDailyTask(out int totalComplete) => ClaimAllTasks(DailyTasks, out totalComplete);

    /// <inheritdoc cref="ClaimAllDailyTask"/>
    public ResourceRecord[]? ClaimAllWeeklyTask(out int totalComplete) => ClaimAllTasks(WeeklyTasks, out totalComplete);

    public TaskData? GetItem(List<TaskData> datas, int id) => datas.Find(task => task.ID == id);

    void UpdateTask(TaskGroup group, int id, int amount, TaskStatus newStatus)
    {
        // An id that the table lacks changes nothing and sends nothing.
        if (!group.Rows.TryGetValue(id, out var row)) return;
        if (GetItem(group.Tasks, id) is { } task)
        {
            if (IsOver(task)) return;
            task.CurrentProgress += amount;
            // Must come before CompleteWhenReached, which replaces this status at the goal. With a
            // goal of 10, progress 8 and 5 more, the entry ends at 10 and Complete; with 1 more it
            // stands at 9 with newStatus.
            task.MissionStatus = (int)newStatus;
            CompleteWhenReached(task, row.MaxProgress);
        }
        else
        {
            // newStatus is not used for a new entry: the first amount alone decides between Doing
            // and Complete.
            task = BeginTask(group.Tasks, id, amount, row.MaxProgress);
        }
        Mirror.SendSeqMess(group.Message([task]));
    }

    void ReceiveTask(TaskGroup group, int id)
    {
        if (GetItem(group.Tasks, id) is not { } task || Is(task, TaskStatus.Received) || !group.Rows.TryGetValue(id, out var row)) return;
        // Set before the grant, so that a further claim stops at the check above and the reward is
        // paid once.
        task.MissionStatus = (int)TaskStatus.Received;
        AddResources(row.Rewards, group.Reason, $"{row.ID} {row.Name}");
        Mirror.SendSeqMess(group.Message([task]));
    }

    ResourceRecord[]? ClaimAllTasks(TaskGroup group, out int totalComplete)
    {
        var rewards = new List<ResourceRecord>();
        var claimed = new List<TaskData>();
        foreach (var task in group.Tasks)
        {
            // A complete task whose row is gone from the table is left as it is and not counted.
            if (!Is(task, TaskStatus.Complete) || !group.Rows.TryGetValue(task.ID, out var row)) continue;
            rewards.AddRange(row.Rewards);
            task.MissionStatus = (int)TaskStatus.Received;
            claimed.Add(task);
        }
        totalComplete = claimed.Count;
        if (rewards.Count == 0) return null;
        // The grant uses the combined list, but the caller gets the rewards uncombined: two tasks
        // with 100 coins each return two entries. One message covers the claimed tasks together.
        AddResources(UIServices.Combine(rewards, showAmount: true, forceStaffFirst: true), group.Reason);
        Mirror.SendSeqMess(group.Message(claimed));
        return [.. rewards];
    }

    static bool ReadTask(List<TaskData> tasks, int id, out int progress, out TaskStatus status, out int doingLevel)
    {
        var task = tasks.Find(each => each.ID == id);
        progress = task?.CurrentProgress ?? 0;
        // MissionStatus is stored as an int, hence the casts here and in Is.
        status = (TaskStatus)(task?.MissionStatus ?? (int)TaskStatus.Doing);
        doingLevel = task?.DoingLevel ?? 0;
        return task is not null;
    }

    /// <summary>The first progress is kept whole, also beyond the goal.</summary>
    static TaskData BeginTask(List<TaskData> tasks, int id, int progress, int goal)
    {
        var task = new TaskData { ID = id, CurrentProgress = progress, MissionStatus = (int)(progress >= goal ? TaskStatus.Complete : TaskStatus.Doing) };
        tasks.Add(task);
        return task;
    }

    static bool CompleteWhenReached(TaskData task, int goal)
    {
        // Reaching the goal exactly is enough. What goes beyond it is cut off, unlike in
        // BeginTask.
        if (task.CurrentProgress < goal) return false;
        task.CurrentProgress = goal;
        task.MissionStatus = (int)TaskStatus.Complete;
        return true;
    }

    static int CountStatus(List<TaskData> tasks, TaskStatus status) => tasks.Count(task => Is(task, status));

    static bool Is(TaskData task, TaskStatus status) => task.MissionStatus == (int)status;

    /// <summary>What is complete gains no more progress.</summary>
    static bool IsOver(TaskData task) => Is(task, TaskStatus.Complete) || Is(task, TaskStatus.Received);

    /// <summary>What the tasks of a day and those of a week do not share.</summary>
    readonly record struct TaskGroup(
        GenericBlueprintByRow<int, PlayerTaskRecord> Rows, List<TaskData> Tasks, string Reason, Func<List<TaskData>, CSMessage> Message);
}
