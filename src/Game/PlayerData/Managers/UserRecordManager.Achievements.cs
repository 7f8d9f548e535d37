/*
 * Counts progress on achievements, completes a tier when its MaxProgress is reached and pays it
 * out when it is claimed. Progress comes in through the Set and Update methods, which begin a
 * missing achievement with BeginAchievement or move the stored one. Claims go through
 * ReceiveAchievementResource or ClaimAllAchievement, and both rely on ClimbTier for the next tier
 * and status. The tasks and the point total live in Data.TasksData, and changes are sent through
 * Mirror. Tiers must be numbered from 0 without gaps, because the last one is worked out from
 * their count.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.PlayerData.Managers;

// Achievements, each a ladder of tiers that are claimed one after the other. The last tier closes the ladder and is never
// claimed.

public sealed partial class UserRecordManager
{
    /// <summary>The achievement for collecting vehicles when the table has none.</summary>
    const int CollectVehicleAchievement = 7;

    const string AchievementReason = "achievement";

    [Inject] readonly AchievementBlueprint _achievements;

    /// <summary>
    /// One instance serves all claims. Its taskIDs are replaced before each firing, so a listener
    /// that needs the ids later should keep the list and not the signal.
    /// </summary>
    readonly ClaimAllAchievementSignal _claimAllAchievementSignal = new();

    List<TaskData> Achievements => Data.TasksData.AchievementsData.TasksData;

    public int GetAchievementPoints() => Data.TasksData.PointAchievement;

    public int GetAchievementCompleteCount() => CountStatus(Achievements, TaskStatus.Complete);

    public bool GetAchievementProgressAndStatus(int achievementId, out int progress, out TaskStatus status, out int doingLevel)
    {
        if (ReadTask(Achievements, achievementId, out progress, out status, out doingLevel)) return true;
        // A missing achievement reads as -1, which tells it apart from a begun one with progress
        // 0.
        progress = -1;
        status = TaskStatus.None;
        return false;
    }

    /// <summary>For what measures a state: the progress only ever rises.</summary>
    /// <param name="doingLevel">Below 1 the tier stays.</param>
    public void SetAchievementRecord(int id, int progressAmount, TaskStatus newStatus, int doingLevel)
    {
        if (GetItem(Achievements, id) is not { } task)
        {
            task = BeginAchievement(id, progressAmount);
            if (task is null) return;
        }
        else
        {
            if (IsOver(task) || task.CurrentProgress >= progressAmount) return;
            // The given status is stored before the tier is tested, or it would overwrite the
            // result of that test.
            SetProgress(task, progressAmount, newStatus, doingLevel);
            if (FindTier(task) is { } tier) CompleteWhenReached(task, tier.MaxProgress);
        }
        Mirror.SendSeqMess(new CSUpdateAchievement([task]));
    }

    /// <summary>Progress beyond a tier counts for the next one.</summary>
    /// <param name="doingLevel">Below 1 the tier stays.</param>
    public void UpdateAchievementRecord(int id, int progressAddAmount, TaskStatus newStatus, int doingLevel)
    {
        if (GetItem(Achievements, id) is not { } task)
        {
            task = BeginAchievement(id, progressAddAmount);
            if (task is null) return;
        }
        else
        {
            // Only Received stops the count. A complete tier that waits for its claim goes on
            // gathering progress.
            if (Is(task, TaskStatus.Received)) return;
            SetProgress(task, task.CurrentProgress + progressAddAmount, newStatus, doingLevel);
            MarkReachedTier(task);
        }
        Mirror.SendSeqMess(new CSUpdateAchievement([task]));
    }

    /// <summary>Several achievements that count the same.</summary>
    public void UpdateAchievementProgress(int progressAddAmount, int[] ids)
    {
        // Gathers the changed tasks so that they go out in one message, or in none when no id led
        // to a change.
        var changed = new List<TaskData>();
        foreach (int id in ids)
        {
            if (GetItem(Achievements, id) is not { } task)
            {
                if (BeginAchievement(id, progressAddAmount) is { } begun) changed.Add(begun);
                continue;
            }
            if (Is(task, TaskStatus.Received)) continue;
            task.CurrentProgress += progressAddAmount;
            MarkReachedTier(task);
            changed.Add(task);
        }
        if (changed.Count > 0) Mirror.SendSeqMess(new CSUpdateAchievement(changed));
    }

    /// <returns>False when there is no such tier, or it was claimed before.</returns>
    public bool ReceiveAchievementResource(int id, int level)
    {
        if (GetItem(Achievements, id) is not { } task || Is(task, TaskStatus.Received) || level < task.DoingLevel) return false;
        // The last level can't be claimed: with 4 records, levels 0 to 2 pass and 3 is refused.
        if (!_achievements.TryGetValue(id, out var row) || level >= row.LevelRecords.Count - 1) return false;
        if (!row.LevelRecords.TryGetValue(level, out var tier)) return false;
        ClimbTier(task, row, level);
        AddResources(tier.Rewards, AchievementReason, $"{row.ID} {row.Name} level = {level}");
        ReceiveAchievementPoint(tier.Points);
        Mirror.SendSeqMess(new CSUpdateAchievement([task]));
        return true;
    }

    /// <summary>Claims one tier of each achievement.</summary>
    /// <returns>The summed rewards with the points; null when nothing was complete.</returns>
    public ResourceRecord[]? ClaimAllAchievement()
    {
        var rewards = new List<ResourceRecord>();
        var claimed = new List<TaskData>();
        int points = 0;
        foreach (var task in Achievements)
        {
            if (!Is(task, TaskStatus.Complete) || !_achievements.TryGetValue(task.ID, out var row)) continue;
            if (!row.LevelRecords.TryGetValue(task.DoingLevel, out var tier)) continue;
            rewards.AddRange(tier.Rewards);
            // The points join the returned list as a record of their own; a tier with zero or
            // negative points adds none.
            if (tier.Points > 0) rewards.Add(new ResourceRecord(ResourceType.AchievementPoint, 0, tier.Points, 0));
            points += Math.Max(0, tier.Points);
            // Climbs once only. When the next tier is reached as well, the task stays Complete and
            // waits for another call.
            ClimbTier(task, row, task.DoingLevel);
            claimed.Add(task);
        }
        if (rewards.Count == 0) return null;
        var combined = UIServices.Combine(rewards, showAmount: true, forceStaffFirst: true);
        FireClaimAllSignal([.. claimed.Select(task => task.ID)]);
        AddResources(combined, AchievementReason);
        ReceiveAchievementPoint(points);
        Mirror.SendSeqMess(new CSUpdateAchievement(claimed));
        return combined;
    }

    public void ReceiveAchievementPoint(int taskAchievementPoint)
    {
        if (taskAchievementPoint <= 0) return;
        Data.TasksData.PointAchievement += taskAchievementPoint;
        // Mirror gets the new total and TellSpecial only what was added: 50 plus 10 sends 60 and
        // tells 10.
        Mirror.SendSeqMess(new CSUpdateAchievementPoint(Data.TasksData.PointAchievement));
        _resources.TellSpecial(ResourceType.AchievementPoint, -1, taskAchievementPoint, AchievementReason, null);
    }

    /// <summary>Starts the achievement for collecting vehicles anew, unless one of its tiers was reached.</summary>
    public void ForceSetCollectVehicleRecord()
    {
        var row = _achievements.FirstOrDefault(each => each is { TaskType: TaskType.CollectVehicle, Available: true });
        int id = row?.ID ?? CollectVehicleAchievement;
        var task = GetItem(Achievements, id);
        if (task is { DoingLevel: > 0 }) return;
        if (task is null) Achievements.Add(task = new TaskData { ID = id });
        // Level 0 leaves DoingLevel alone, which isn't above 0 at this point, so the count starts
        // over at 1.
        SetProgress(task, 1, TaskStatus.Doing, 0);
        Mirror.SendSeqMess(new CSUpdateAchievement([task]));
    }

    void FireClaimAllSignal(List<int> ids)
    {
        _claimAllAchievementSignal.taskIDs = ids;
        signalBus.Fire(_claimAllAchievementSignal);
    }

    /// <summary>
    /// Null when the table lacks the achievement or its tier 0; the callers then send nothing for
    /// it.
    /// </summary>
    TaskData? BeginAchievement(int id, int progress) =>
        _achievements.GetValueOrDefault(id)?.LevelRecords.GetValueOrDefault(0) is { } tier ? BeginTask(Achievements, id, progress, tier.MaxProgress) : null;

    AchievementLevelRecord? FindTier(TaskData task) => _achievements.GetValueOrDefault(task.ID)?.LevelRecords.GetValueOrDefault(task.DoingLevel);

    /// <summary>
    /// Never sets a status back: below MaxProgress, or without a tier in the table, it stays as it
    /// was.
    /// </summary>
    void MarkReachedTier(TaskData task)
    {
        if (FindTier(task) is { } tier && task.CurrentProgress >= tier.MaxProgress) task.MissionStatus = (int)TaskStatus.Complete;
    }

    static void SetProgress(TaskData task, int progress, TaskStatus status, int doingLevel)
    {
        task.CurrentProgress = progress;
        task.MissionStatus = (int)status;
        if (doingLevel > 0) task.DoingLevel = doingLevel;
    }

    /// <summary>On to the tier after the one that was claimed, or to the end.</summary>
    static void ClimbTier(TaskData task, AchievementRecord row, int claimed)
    {
        // The tier before the last is the final one to be claimed. With 4 records that is level 2,
        // and DoingLevel then stays where it is.
        if (claimed >= row.LevelRecords.Count - 2)
        {
            task.MissionStatus = (int)TaskStatus.Received;
            return;
        }
        // Must come before the comparison below. With progress 25 and a next tier at 20, that tier
        // is complete at once; after a Refresh the progress is 0 and the tier is Doing.
        if (row.ProgressType == TaskProgressType.Refresh) task.CurrentProgress = 0;
        task.DoingLevel++;
        bool isReached = task.CurrentProgress >= row.LevelRecords[claimed + 1].MaxProgress;
        task.MissionStatus = (int)(isReached ? TaskStatus.Complete : TaskStatus.Doing);
    }
}
