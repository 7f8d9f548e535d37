/*
 * Tracks battle pass missions from their first progress to the experience they pay. A mission
 * starts as Doing, becomes Complete when its progress reaches the goal in the table, and Received
 * when its reward is taken. Progress lives in three lists on the pass record, for day, week and
 * season; goals and rewards come from _passMissions. ScanCompleteMission should run before
 * ReceiveAllExpBPMission, which takes only what is already marked Complete. Single task changes go
 * out through TellPassMission.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.PlayerData.Managers;

// The missions of the battle pass, which give it experience: of the day, of the week and of the season.

public sealed partial class UserRecordManager
{
    const string PassMissionReason = "battle_pass_mission";

    /// <summary>
    /// The order matters for display: within one status, daily missions come before weekly and
    /// seasonal ones.
    /// </summary>
    static readonly TaskMissionType[] _passMissionTypes = [TaskMissionType.BPDaily, TaskMissionType.BPWeekly, TaskMissionType.BPSeasonal];

    [Inject] readonly MissionBattlePassBlueprint _passMissions;

    public void BattlePassOnDayChange()
    {
        // A new list drops the progress and any reward not yet taken. No message is sent from
        // here.
        foreach (var pass in Data.BattlePass.BattlePassRecords) pass.BattlePassMission.DailyMissions = [];
    }

    public void BattlePassOnWeekChange()
    {
        // Seasonal missions have no such reset here; they stay through day and week changes.
        foreach (var pass in Data.BattlePass.BattlePassRecords) pass.BattlePassMission.WeeklyMissions = [];
    }

    /// <summary>Only while the season runs. A mission that begins is not compared with its goal before the next scan.</summary>
    public void UpdateBattlePassMissionProgress(int battlePassID, TaskMissionType missionType, int id, int progressAddAmount, TaskStatus newStatus)
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        // Both ends belong to the season: progress at exactly EndTime still counts.
        if (!_battlePasses.TryGetValue(battlePassID, out var season) || now < season.StartTime || now > season.EndTime) return;
        if (FindPassMissions(battlePassID, missionType) is not { } missions || FindPassRow(battlePassID, missionType, id) is not { } row) return;
        bool isCompleted = false;
        if (GetItem(missions, id) is not { } task)
        {
            // The first amount becomes the progress, and newStatus is not used. With a goal of 1
            // and an amount of 1 the task is still Doing until the scan marks it.
            task = new TaskData { ID = id, CurrentProgress = progressAddAmount, MissionStatus = (int)TaskStatus.Doing };
            missions.Add(task);
        }
        else if (!IsOver(task))
        {
            task.CurrentProgress += progressAddAmount;
            task.MissionStatus = (int)newStatus;
            // Runs after newStatus is written, so that the comparison with the goal comes last.
            isCompleted = CompleteWhenReached(task, row.MaxProgress);
        }
        if (isCompleted) signalBus.Fire<CompleteTaskSignal>();
        // Sent for a task that was already over as well, though nothing on it changed.
        TellPassMission(battlePassID, missionType, task);
    }

    /// <summary>
    /// Without a list for this pass and type, the task is looked up in an empty one.
    /// </summary>
    public void GetBPMissionProgressAndStatus(
        int battlePassID, int missionID, TaskMissionType type, out int progress, out TaskStatus status, out int doingLevel) =>
        ReadTask(FindPassMissions(battlePassID, type) ?? [], missionID, out progress, out status, out doingLevel);

    /// <summary>Completes every mission that has reached its goal.</summary>
    public void ScanCompleteMission(int battlePassID)
    {
        using var passage = Meanwhile.Begin();
        foreach (var type in _passMissionTypes)
            foreach (var task in FindPassMissions(battlePassID, type) ?? [])
            {
                // Skipping complete tasks keeps them from being sent again at each scan; IsReached
                // is false for received ones, so they never fall back to Complete.
                if (Is(task, TaskStatus.Complete) || !IsReached(battlePassID, type, task)) continue;
                task.MissionStatus = (int)TaskStatus.Complete;
                TellPassMission(battlePassID, type, task);
            }
    }

    /// <summary>One that was done at a stroke counts before the next scan, too.</summary>
    public bool IsAnyMissionBPCompleted(int battlePassID) => _passMissionTypes.Any(type => FindPassMissions(battlePassID, type) is { } missions
        && missions.Exists(task => Is(task, TaskStatus.Complete) || IsReached(battlePassID, type, task)));

    /// <returns>False when there is none or it was taken before.</returns>
    public bool ReceiveBattlePassMission(int battlePassID, TaskMissionType missionType, int id)
    {
        if (FindPassMissions(battlePassID, missionType) is not { } missions || GetItem(missions, id) is not { } task) return false;
        if (Is(task, TaskStatus.Received)) return false;
        // Marking it Received is what makes a second call return false, and so pay nothing.
        task.MissionStatus = (int)TaskStatus.Received;
        TellPassMission(battlePassID, missionType, task);
        return true;
    }

    public void ReceiveExpBPMission(int battlePassID, TaskMissionType missionType, int id)
    {
        if (!IsBattlePassIDValid(battlePassID)) return;
        // Adds 0 when the mission gives no experience or was taken before.
        AddExpBattlePass(battlePassID, TakePassMission(battlePassID, missionType, id), PassMissionReason);
    }

    public void ReceiveAllExpBPMission(int battlePassID)
    {
        if (!IsBattlePassIDValid(battlePassID)) return;
        int total = 0;
        foreach (var type in _passMissionTypes)
        {
            ReceiveRewardMission(battlePassID, FindPassMissions(battlePassID, type) ?? [], type, out int exp);
            total += exp;
        }
        // One addition for the whole sum: 20 daily, 0 weekly and 50 seasonal arrive as a single
        // 70.
        AddExpBattlePass(battlePassID, total, PassMissionReason);
    }

    /// <summary>Takes the complete ones of a list.</summary>
    public void ReceiveRewardMission(int battlePassID, List<TaskData> taskDatas, TaskMissionType type, out int exp)
    {
        exp = 0;
        // The list supplies only IDs and statuses; TakePassMission finds the task again in the
        // record of the pass. A task at its goal but still Doing is passed over.
        foreach (var task in taskDatas)
            if (Is(task, TaskStatus.Complete)) exp += TakePassMission(battlePassID, type, task.ID);
    }

    /// <summary>The tasks of a collection that have a status, in its order. What was never begun is being done.</summary>
    public List<TaskData> GetAllBPMissionsFromList(TaskBattlePassCollection listTask, List<TaskData> taskDatas, TaskStatus status)
    {
        var found = new List<TaskData>();
        // Goes by the table, so a task whose row is gone does not appear.
        foreach (var row in listTask)
        {
            var task = GetItem(taskDatas, row.ID) ?? new TaskData { ID = row.ID, MissionStatus = (int)TaskStatus.Doing };
            if (Is(task, status)) found.Add(task);
        }
        return found;
    }

    /// <summary>All missions as a list shows them: first what can be claimed, at the end what was.</summary>
    public List<BattlePassMissionData> GetAllBPMissionViewingData(int battlePassID)
    {
        var rows = new List<BattlePassMissionData>();
        if (_passMissions.GetValueOrDefault(battlePassID) is not { } table) return rows;
        // Status outside and type inside gives the order: all Complete ones of every type, then
        // Doing, then Received. As a task has one status, it is listed once.
        foreach (var status in new[] { TaskStatus.Complete, TaskStatus.Doing, TaskStatus.Received })
            foreach (var type in _passMissionTypes)
            {
                if (table.Collection.GetValueOrDefault(type) is not { } missions) continue;
                var tasks = GetAllBPMissionsFromList(missions.TaskBattlePassCollection, FindPassMissions(battlePassID, type) ?? [], status);
                ConvertListTaskDataToListMission(tasks, battlePassID, type, rows);
            }
        return rows;
    }

    /// <summary>
    /// Appends without clearing, which lets GetAllBPMissionViewingData gather all its passes in one
    /// list.
    /// </summary>
    public void ConvertListTaskDataToListMission(List<TaskData> list, int battlePassID, TaskMissionType type, List<BattlePassMissionData> outListData)
    {
        foreach (var task in list)
        {
            var record = _passMissions.GetBattlePassTaskRecord(battlePassID, type, task.ID);
            outListData.Add(new BattlePassMissionData { battlePassID = battlePassID, type = type, record = record, taskID = task.ID });
        }
    }

    /// <summary>The experience that a mission gives; 0 when it gives none or was taken before.</summary>
    int TakePassMission(int battlePassID, TaskMissionType type, int id)
    {
        if (FindPassRow(battlePassID, type, id) is not { } row) return 0;
        int index = Array.FindIndex(row.Rewards, reward => reward.Type == ResourceType.BattlePassExp);
        // The index is tested first, so a mission without experience is not marked Received. If a
        // row holds several such rewards, only the first counts.
        return index >= 0 && ReceiveBattlePassMission(battlePassID, type, id) ? row.Rewards[index].Amount : 0;
    }

    /// <summary>Its goal; the reward was not taken.</summary>
    bool IsReached(int battlePassID, TaskMissionType type, TaskData task) =>
        !Is(task, TaskStatus.Received) && FindPassRow(battlePassID, type, task.ID) is { } row && task.CurrentProgress >= row.MaxProgress;

    /// <summary>
    /// Null for an unknown pass or a type outside the battle pass; the list itself otherwise, so
    /// adding to it changes the record.
    /// </summary>
    List<TaskData>? FindPassMissions(int battlePassID, TaskMissionType type) => type switch
    {
        TaskMissionType.BPDaily => BattlePass(battlePassID)?.BattlePassMission.DailyMissions,
        TaskMissionType.BPWeekly => BattlePass(battlePassID)?.BattlePassMission.WeeklyMissions,
        TaskMissionType.BPSeasonal => BattlePass(battlePassID)?.BattlePassMission.SeasonalMissions,
        _ => null,
    };

    /// <summary>
    /// Null as soon as the pass, the type or the ID is missing in the table.
    /// </summary>
    PlayerTaskRecord? FindPassRow(int battlePassID, TaskMissionType type, int id) =>
        _passMissions.GetValueOrDefault(battlePassID)?.Collection.GetValueOrDefault(type)?.TaskBattlePassCollection.GetValueOrDefault(id);

    /// <summary>
    /// Sends just this task, in a list of one, instead of the whole pass.
    /// </summary>
    void TellPassMission(int battlePassID, TaskMissionType type, TaskData task) => Mirror.SendSeqMess(new CSUpdateBPMission(battlePassID, (int)type, [task]));
}
