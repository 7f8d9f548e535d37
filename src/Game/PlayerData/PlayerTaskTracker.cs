/*
 * Listens to the signal bus and passes what it hears to UserRecordManager, which keeps the
 * progress. Initialize subscribes the handlers through Listen, and Dispose undoes that. Most
 * handlers end in one of two ways: Add sends an amount to the matching rows of the daily, weekly,
 * achievement and battle pass tables, and SetAchievement hands a total to an achievement alone.
 * Rows are looked up at each call, so nothing matches while the tables are empty. OnTablesLoaded
 * then brings the achievements up to date that can be read from the records.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.PlayerData;

/// <summary>
/// Turns what happens in the game into progress of tasks, achievements and missions of the battle pass. Of each table only
/// the first available row of a kind counts.
/// </summary>
public sealed partial class PlayerTaskTracker(
    SignalBus signalBus, UserRecordManager player, BasementRecordManager basement, GameClientTracker run, SquadStats squad, DailyTaskBlueprint dailyTasks,
    WeeklyTaskBlueprint weeklyTasks, AchievementBlueprint achievements, MissionBattlePassBlueprint passMissions) : IInitializable, IDisposable
{
    /// <summary>The tier of an achievement stays as it is.</summary>
    const int SameTier = -1;

    static readonly BattlePassType[] _passes = Enum.GetValues<BattlePassType>();
    static readonly TaskMissionType[] _passMissionTypes = [TaskMissionType.BPDaily, TaskMissionType.BPWeekly, TaskMissionType.BPSeasonal];

    readonly List<Action> _subscriptions = [];

    public void Initialize()
    {
        Listen<LoadBlueprintDataSucceededSignal>(_ => OnTablesLoaded());
        Listen<PlayerReplacedSignal>(_ => OnTablesLoaded());
        Listen<DayChangedSignal>(_ => CheckRefresh());
        ListenToResources();
        ListenToBase();
        ListenToGarage();
        ListenToBattles();
        Listen<ReceivePlayerTaskSignal>(OnTasksReceived);
        Listen<ReceiveAchievementSignal>(OnAchievementReceived);
        Listen<CheckAttendanceSignal>(_ => Add(TaskType.CheckAttendance));
    }

    public void Dispose()
    {
        foreach (var end in _subscriptions) end();
        _subscriptions.Clear();
    }

    void Listen<T>(Action<T> handler) where T : class
    {
        signalBus.Subscribe(handler);
        // Unsubscribe needs the same delegate that was subscribed, so the handler is captured
        // here. The closure also hides its signal type, which lets one list hold them all.
        _subscriptions.Add(() => signalBus.Unsubscribe(handler));
    }

    /// <summary>
    /// Runs when the tables have loaded and again when another player's record takes over. Ranks
    /// and counts go over as totals, so a repeated run does not add them up.
    /// </summary>
    void OnTablesLoaded()
    {
        CheckRefresh();
        SetAchievement(TaskType.UpgradeBarrack, basement.GetRankFacility(FacilityType.Barrack));
        SetAchievement(TaskType.UpgradeTechLab, basement.GetRankFacility(FacilityType.TechLab));
        SetAchievement(TaskType.UpgradeFactory, basement.GetRankFacility(FacilityType.Factory));
        SetAchievement(TaskType.UpgradeServiceCenter, basement.GetRankFacility(FacilityType.ServiceCenter));
        CheckClearedLevels(player.GetMaxReachedLevel());
        CountVehicles();
    }

    void CountVehicles() => SetAchievement(TaskType.CollectVehicle, player.GetVehicles().Count);

    /// <summary>New tasks for a new day, and the login counts for them. A day that begins before the tables have loaded waits for them.</summary>
    void CheckRefresh()
    {
        if (dailyTasks.Count == 0) return;
        player.CheckInitBattlePass();
        player.CheckDailyRefreshRemote(() =>
        {
            // The login is added inside the callback so that it goes to the new tasks, and before
            // NewTasksSignal so that listeners find it counted.
            Add(TaskType.Login);
            signalBus.Fire<NewTasksSignal>();
        });
    }

    void ListenToResources()
    {
        Listen<CoinChangedSignal>(signal => AddChange(signal.ValueChange, TaskType.CollectCoin, TaskType.SpendCoin));
        Listen<EnergyChangedSignal>(signal => AddChange(signal.ValueChange, null, TaskType.UseEnergy));
        Listen<CMetalChangedSignal>(signal => AddMaterial(signal.ValueChange));
        Listen<PMetalChangedSignal>(signal => AddMaterial(signal.ValueChange));
        Listen<FuelChangedSignal>(signal => AddMaterial(signal.ValueChange));
    }

    /// <summary>
    /// A loss arrives as a negative change and is counted as a positive amount: -30 adds 30 to what
    /// was spent. A change of 0 counts for nothing, and a null task leaves that direction
    /// uncounted, as with energy gained.
    /// </summary>
    void AddChange(int change, TaskType? gained, TaskType? spent)
    {
        if (change > 0 && gained is { } gain) Add(gain, change);
        if (change < 0 && spent is { } spend) Add(spend, -change);
    }

    void AddMaterial(float change)
    {
        // Each gain counts as one, whatever its size; losses do not count.
        if (change > 0) Add(TaskType.CollectMaterial);
    }

    void ListenToBase()
    {
        Listen<CompleteDeploymentSignal>(signal => Add(TaskType.CompleteDeployment, signal.completedAmount));
        Listen<AddNewStaffSignal>(signal => OnStaffRecruited(signal.rank));
        Listen<CompleteUpRankFacility>(OnFacilityRankedUp);
    }

    /// <summary>A high rank counts for the achievements of all ranks below it too.</summary>
    void OnStaffRecruited(int rank)
    {
        // A rank outside C to SPP has no achievement of its own and counts as a recruit only.
        if (rank is < (int)RankType.C or > (int)RankType.SPP)
        {
            Add(TaskType.RecruitStaff);
            return;
        }
        var ids = new List<int>();
        // The offset from RankType.C is added to RecruitCStaff, so the members of TaskType that
        // follow it must stand in the order of the ranks. The rank one above C collects
        // RecruitCStaff and the member after it, and then RecruitStaff below.
        for (int below = (int)RankType.C; below <= rank; below++)
            if (Find(achievements, TaskType.RecruitCStaff + (below - (int)RankType.C)) is { } row) ids.Add(row.ID);
        if (Find(achievements, TaskType.RecruitStaff) is { } any) ids.Add(any.ID);
        player.UpdateAchievementProgress(1, [.. ids]);
    }

    void OnFacilityRankedUp(CompleteUpRankFacility signal)
    {
        // The signal can also report an attempt that did not succeed, which must not count.
        if (!signal.isSuccess) return;
        TaskType? task = signal.type switch
        {
            FacilityType.Barrack => TaskType.UpgradeBarrack,
            FacilityType.TechLab => TaskType.UpgradeTechLab,
            FacilityType.Factory => TaskType.UpgradeFactory,
            FacilityType.ServiceCenter => TaskType.UpgradeServiceCenter,
            FacilityType.CommandCenter => TaskType.UpgradeCommandCenter,
            _ => null,
        };
        if (task is { } type) Add(type);
    }

    void ListenToGarage()
    {
        Listen<UpgradeSuccessfulSignal>(_ => Add(TaskType.UpgradeVehicle));
        Listen<UpgradeSuccessPassiveSignal>(_ => Add(TaskType.UpgradeAbility));
        Listen<EnhanceWMToMaxLvSignal>(_ => Add(TaskType.MaxEnhanceWM));
        Listen<AddEquipmentSignal>(signal => OnEquipmentAdded(signal.resourceType));
    }

    /// <summary>Mods that only replace former ones do not count again.</summary>
    void OnEquipmentAdded(ResourceType type)
    {
        if (type == ResourceType.Vehicle) CountVehicles();
        if (type != ResourceType.WeaponMod) return;
        // Owning fewer mods than were counted means that some have gone since: with 10 counted and
        // 8 owned, the new one only makes up for a lost one. The return skips the daily, weekly
        // and battle pass tasks as well.
        if (Find(achievements, TaskType.CollectWM) is { } row && player.GetAchievementProgressAndStatus(row.ID, out int progress, out _, out _)
            && player.GetMods().Count < progress) return;
        Add(TaskType.CollectWM);
    }

    void OnTasksReceived(ReceivePlayerTaskSignal signal)
    {
        int amount = signal.missionCompletedAmount;
        switch (signal.taskMissionType)
        {
            case TaskMissionType.Achievement:
                CheckClearedLevels(player.GetMaxReachedLevel());
                CountVehicles();
                break;
            case TaskMissionType.Daily when amount > 0: Add(TaskType.CompleteDailyTask, amount); break;
            case TaskMissionType.Weekly when amount > 0: Add(TaskType.CompleteWeeklyTask, amount); break;
        }
    }

    /// <summary>The next tier may be reached already.</summary>
    void OnAchievementReceived(ReceiveAchievementSignal signal)
    {
        // No battle signal comes again for levels won earlier, so the highest level reached is
        // taken from the record. The default difficulty of Easy lets the check for ClearLevelEasy
        // run too.
        if (signal.taskType is TaskType.ClearLevelEasy or TaskType.ClearZone) CheckClearedLevels(player.GetMaxReachedLevel());
    }

    /// <summary>
    /// One event can move a row in each table at once; a table without an available row of this
    /// type is passed over. SameTier lets the progress of an achievement grow without touching its
    /// tier.
    /// </summary>
    void Add(TaskType type, int amount = 1)
    {
        if (Find(dailyTasks, type) is { } daily) player.UpdateDailyMissionProgress(daily.ID, amount, TaskStatus.Doing);
        if (Find(weeklyTasks, type) is { } weekly) player.UpdateWeeklyMissionProgress(weekly.ID, amount, TaskStatus.Doing);
        if (Find(achievements, type) is { } achievement) player.UpdateAchievementRecord(achievement.ID, amount, TaskStatus.Doing, SameTier);
        foreach (var pass in _passes)
            foreach (var kind in _passMissionTypes)
                if (FindPassMission(pass, kind, type) is { } mission)
                    player.UpdateBattlePassMissionProgress((int)pass, kind, mission.ID, amount, TaskStatus.Doing);
    }

    /// <summary>
    /// For values that can be read again at any time, such as a rank or the number of vehicles.
    /// Given to Add, they would be counted afresh on each call.
    /// </summary>
    void SetAchievement(TaskType type, int progress)
    {
        if (Find(achievements, type) is { } row) player.SetAchievementRecord(row.ID, progress, TaskStatus.Doing, SameTier);
    }

    /// <summary>Of the season that is played, never of another.</summary>
    PlayerTaskRecord? FindPassMission(BattlePassType pass, TaskMissionType kind, TaskType type) =>
        passMissions.GetValueOrDefault((int)pass)?.Collection.GetValueOrDefault(kind) is { } missions ? Find(missions.TaskBattlePassCollection, type) : null;

    static T? Find<T>(SubBlueprintByRow<int, T> rows, TaskType type) where T : TaskRecord, new()
    {
        // Scans in table order, so the order of the rows decides which one counts when several
        // available ones share a type.
        foreach (var row in rows)
            if (row.TaskType == type && row.Available) return row;
        return null;
    }
}
