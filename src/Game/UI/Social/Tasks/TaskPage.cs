/*
 * Lists the tasks of one kind and tells how many there are, were claimed or can be claimed. Type
 * picks the table and the matching UserRecordManager calls; anything but Daily is taken as weekly.
 * The counts ask the player's record at each read, whereas the list keeps the order of the last
 * Load until Load is called again.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.UI.Social;

/// <summary>The tasks of the day, or those of the week. What can be claimed comes first, what was claimed last.</summary>
public sealed class TaskPage : Component
{
    [Setting("Daily or Weekly.")] public TaskMissionType Type { get; private set; }
    [Setting] AdvanceListScrollView _listMission;

    [Inject] readonly UserRecordManager _player;
    [Inject] readonly DailyTaskBlueprint _dailyTasks;
    [Inject] readonly WeeklyTaskBlueprint _weeklyTasks;

    bool IsDaily => Type == TaskMissionType.Daily;

    public int Claimed => Count(TaskStatus.Received);

    public int Claimable => Count(TaskStatus.Complete);

    public int Total => IsDaily ? _player.GetTotalDailyMission() : _player.GetTotalWeeklyMission();

    public void Load()
    {
        IEnumerable<PlayerTaskRecord> rows = IsDaily ? _dailyTasks : _weeklyTasks;
        // With tasks 1 to 4, where 2 and 4 are complete and 1 was received, the keys are 1, -3, 0
        // and -5, which gives the order 4, 2, 3, 1.
        _listMission.LoadData([.. rows.OrderBy(row => TaskOrder.Of(StatusOf(row), row.ID)).Select(row =>
            new PlayerTaskMissionViewData { type = Type, record = row })]);
    }

    /// <summary>Claims all that is complete.</summary>
    public ResourceRecord[] ClaimAll(out int count) => (IsDaily ? _player.ClaimAllDailyTask(out count) : _player.ClaimAllWeeklyTask(out count)) ?? [];

    TaskStatus StatusOf(PlayerTaskRecord row)
    {
        TaskStatus status;
        if (IsDaily) _player.GetDailyMissionProgressAndStatus(row.ID, out _, out status, out _);
        else _player.GetWeeklyMissionProgressAndStatus(row.ID, out _, out status, out _);
        return status;
    }

    int Count(TaskStatus status) => IsDaily ? _player.GetDailyMissionStatusCount(status) : _player.GetWeeklyMissionStatusCount(status);
}
