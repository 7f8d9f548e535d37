/*
 * Drives daily, weekly, achievement and battle pass tasks, either by signals on the project's bus
 * or by calls on the player's record, and reads progress and status back. Goals and rewards are
 * taken from the blueprints in the project container, so that most expectations follow the tables
 * instead of fixed numbers. Some signals carry no level or difficulty; for these GameClientTracker
 * has to be set before they are fired. Tests of a new day or week move the clock with `SkipTo` in
 * rising order of days.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.Tests.PlayerData;

public sealed class TaskTests : IDisposable
{
    const int Season = (int)BattlePassType.MainBattlePass;

    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    SignalBus Signals => _run.World.Project.Signals;

    /// <summary>
    /// Looked up again at each use, so it shows the current list even if a new day has replaced it.
    /// </summary>
    List<TaskData> Daily => _run.Data.TasksData.DailyTaskCollectionData.TasksData;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_task_stops_at_its_goal_and_is_claimed_once()
    {
        var row = Row<DailyTaskBlueprint>(TaskType.SpendCoin);
        Player.AddResourceWithType(ResourceType.Coin, 0, 100_000, 0, "test");
        // One short of the goal, then 5 twice: the sum would pass the goal by 9, but progress has
        // to stop at the goal, also for a spend that comes after completion.
        Player.MinusResourceWithType(ResourceType.Coin, 0, row.MaxProgress - 1, "test");
        Assert.Equal((row.MaxProgress - 1, TaskStatus.Doing), Read(row.ID));
        Player.MinusResourceWithType(ResourceType.Coin, 0, 5, "test");
        Player.MinusResourceWithType(ResourceType.Coin, 0, 5, "test");
        Assert.Equal((row.MaxProgress, TaskStatus.Complete), Read(row.ID));

        // Read after the spending, so that the comparison holds even when the reward is coins.
        int before = Player.GetResourceWithType(row.Rewards[0].Type, row.Rewards[0].ItemID);
        Player.ReceiveDailyTaskResource(row.ID);
        Player.ReceiveDailyTaskResource(row.ID);
        Assert.Equal(before + row.Rewards[0].Amount, Player.GetResourceWithType(row.Rewards[0].Type, row.Rewards[0].ItemID));
    }

    [Fact]
    public void All_complete_tasks_are_claimed_together()
    {
        // The status handed in is Doing although the progress is full; the record itself has to
        // turn it into Complete, or nothing could be claimed below.
        foreach (var row in Table<DailyTaskBlueprint>().Take(2)) Player.UpdateDailyMissionProgress(row.ID, row.MaxProgress, TaskStatus.Doing);
        _run.Sent.Clear();
        Assert.Equal(2, Player.ClaimAllDailyTask(out int total)!.Length);
        Assert.Equal(2, total);
        // With nothing left to claim the answer is null, not an empty array, and the total goes
        // back to 0.
        Assert.Null(Player.ClaimAllDailyTask(out total));
        Assert.Equal(0, total);
    }

    [Fact]
    public void Midnight_brings_new_tasks_and_Monday_a_new_week()
    {
        // Held across the change of day: the refresh has to empty the lists of this very object,
        // as a replaced one would leave the old missions visible here.
        var pass = Player.BattlePass(Season)!.BattlePassMission;
        Signals.Fire(new CompleteMissionSignal { missionId = 0 });
        Assert.NotEmpty(pass.DailyMissions);
        int weekly = _run.Data.TasksData.WeeklyTaskCollectionData.TasksData.Count;
        int achievements = _run.Data.TasksData.AchievementsData.TasksData.Count;

        SkipTo(new DateTime(2026, 12, 24));
        // A Thursday. The old daily tasks are gone, and the login has already been counted for the
        // new day, so it is the only task. The weekly tasks must stay.
        Assert.Equal([Row<DailyTaskBlueprint>(TaskType.Login).ID], Daily.Select(task => task.ID));
        Assert.Empty(pass.DailyMissions);
        Assert.Contains(new CSCheckDailyTaskRefresh().GetEvent(), _run.Sent);
        Assert.Equal(weekly, _run.Data.TasksData.WeeklyTaskCollectionData.TasksData.Count);

        // A Monday, so the weekly tasks go too, while the achievements outlast both changes.
        SkipTo(new DateTime(2026, 12, 28));
        Assert.Empty(_run.Data.TasksData.WeeklyTaskCollectionData.TasksData);
        Assert.Contains(new CSCheckWeeklyTaskRefresh().GetEvent(), _run.Sent);
        Assert.True(Player.CheckNotifyMission(-1));
        Assert.Equal(achievements, _run.Data.TasksData.AchievementsData.TasksData.Count);
    }

    [Fact]
    public void A_new_week_leaves_the_missions_of_the_season()
    {
        // Starts on a Tuesday, so that the next skip, to a Monday, crosses just one change of week
        // with one mission of each type in progress.
        SkipTo(new DateTime(2026, 12, 29));
        foreach (var type in new[] { TaskMissionType.BPWeekly, TaskMissionType.BPSeasonal })
            Player.UpdateBattlePassMissionProgress(Season, type, 0, 1, TaskStatus.Doing);
        SkipTo(new DateTime(2027, 1, 4));
        var pass = Player.BattlePass(Season)!.BattlePassMission;
        Assert.Equal((0, 1), (pass.WeeklyMissions.Count, pass.SeasonalMissions.Count));
    }

    [Fact]
    public void Who_has_no_last_login_gets_a_new_week_only_once()
    {
        // Zero stands for no login yet. The refresh has to write a real time, so that the check
        // after it finds no further change of week.
        _run.Data.Time.LastLoginTimestamp = 0;
        Player.CheckDailyRefreshRemote(null);
        Assert.NotEqual(0, _run.Data.Time.LastLoginTimestamp);
        Assert.False(Player.CheckWeekChange());
    }

    [Theory]
    [InlineData(TaskProgressType.Refresh, TaskType.ClearLevelEasy)]
    [InlineData(TaskProgressType.Continue, TaskType.CollectVehicle)]
    public void An_achievement_climbs_its_ladder(TaskProgressType kind, TaskType type)
    {
        var row = Table<AchievementBlueprint>().First(each => each.TaskType == type);
        // Guards the case itself: if the table gave this task another kind, the expectation below
        // would be the wrong one.
        Assert.Equal(kind, row.ProgressType);
        // Enough for the second rung, so the claim of the first shows what becomes of the surplus.
        int progress = row.LevelRecords[1].MaxProgress, points = Player.GetAchievementPoints();
        Player.UpdateAchievementRecord(row.ID, progress, TaskStatus.Doing, -1);
        Player.ReceiveAchievementResource(row.ID, 0);
        Player.GetAchievementProgressAndStatus(row.ID, out int left, out var status, out int tier);
        // After the claim a Refresh task begins the next rung at 0, while a Continue task keeps
        // its progress and is Complete again at once. `Math.Max` lets the kept progress be higher
        // than what was set, but not lower.
        Assert.Equal(kind == TaskProgressType.Refresh ? (0, TaskStatus.Doing) : (Math.Max(left, progress), TaskStatus.Complete), (left, status));
        Assert.Equal((1, points + row.LevelRecords[0].Points), (tier, Player.GetAchievementPoints()));

        // The ladder is closed by the claim for the second last index. With 5 rungs, `last` is 4:
        // claiming 4 changes nothing, and claiming 3 gives Received.
        int last = row.LevelRecords.Count - 1;
        Player.ReceiveAchievementResource(row.ID, last);
        Assert.Equal(status, ReadStatus(row.ID));
        Player.ReceiveAchievementResource(row.ID, last - 1);
        Assert.Equal(TaskStatus.Received, ReadStatus(row.ID));
    }

    [Fact]
    public void The_next_cleared_level_can_be_claimed_also_after_a_harder_battle()
    {
        for (int level = 0; level < 2; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 1);
        // The tracker now says Normal, yet the two Easy levels must still count. The progress
        // therefore has to come from the levels the player has cleared, not from the battle just
        // played.
        _run.World.Project.Resolve<GameClientTracker>().SetCurrentLevel(0, LevelDifficulty.Normal);
        int id = Table<AchievementBlueprint>().First(row => row.TaskType == TaskType.ClearLevelEasy).ID;
        for (int tier = 0; tier < 2; tier++)
        {
            // This task starts from 0 after each claim, so the signal has to count the cleared
            // levels again before the next rung can be complete.
            Signals.Fire(new ReceiveAchievementSignal { taskType = TaskType.ClearLevelEasy });
            Assert.Equal(TaskStatus.Complete, ReadStatus(id));
            Player.ReceiveAchievementResource(id, tier);
        }
    }

    [Fact]
    public void A_good_recruit_counts_for_all_lower_ranks()
    {
        Signals.Fire(new AddNewStaffSignal { rank = (int)RankType.A });
        // Evaluated only in the assertion, after the signal has done its work.
        var moved = _run.Data.TasksData.AchievementsData.TasksData.Where(task => task.CurrentProgress == 1);
        var types = moved.Select(task => Table<AchievementBlueprint>()[task.ID].TaskType);
        // Kept in the order of the enum, because the types found are sorted before the two
        // sequences are compared.
        TaskType[] counted = [TaskType.RecruitCStaff, TaskType.RecruitBStaff, TaskType.RecruitAStaff, TaskType.RecruitStaff];
        var available = Table<AchievementBlueprint>().Where(row => row.Available).Select(row => row.TaskType).ToHashSet();
        // The range drops other achievements that also stand at 1, and types without an available
        // row are not expected.
        Assert.Equal(counted.Where(available.Contains), types.Where(type => type is >= TaskType.RecruitCStaff and <= TaskType.RecruitStaff).Order());
    }

    [Theory]
    [InlineData(4, 0, 1)]
    [InlineData(3, 0, 0)]
    [InlineData(4, 1, 0)]
    public void Only_the_last_level_of_a_zone_counts_as_won_without_a_hit(int level, int hits, int progress)
    {
        // The signal brings only the number of hits; the level is taken from the tracker. Levels
        // count from 0, and 4 is the last of its zone, while 3 is not.
        _run.World.Project.Resolve<GameClientTracker>().SetCurrentLevel(level, LevelDifficulty.Easy);
        Signals.Fire(new HitCountSignal { hitCount = hits });
        int id = Table<AchievementBlueprint>().First(row => row.TaskType == TaskType.NoHitLevel).ID;
        Player.GetAchievementProgressAndStatus(id, out int reached, out _, out _);
        // A value below 0 is read as no progress.
        Assert.Equal(progress, Math.Max(0, reached));
    }

    /// <summary>Vehicle 0 is a ranger, and 1 a fighter.</summary>
    [Theory]
    [InlineData(TaskType.CompleteCampaignLevelWithRangerVehicle, "0", 1)]
    [InlineData(TaskType.CompleteCampaignLevelWithFighterVehicle, "0", 0)]
    [InlineData(TaskType.CompleteCampaignLevelWithFighterVehicle, "0 1", 0)]
    [InlineData(TaskType.CompleteCampaignLevelWithFighterVehicle, "1", 1)]
    public void A_mission_for_one_class_wants_all_of_the_squad(TaskType type, string squad, int progress)
    {
        // Vehicle 1 has to be in the inventory before it is put into a slot.
        Player.AddVehicleToInventory(1, 0, "test");
        // The place in the text is the slot: "0 1" puts vehicle 0 into slot 0 and vehicle 1 into
        // slot 1, and the one ranger spoils the fighter mission.
        foreach (var (slot, vehicle) in squad.Split(' ').Index()) Player.SetVehicleMapIDAtSlot(int.Parse(vehicle), slot);
        var missions = Table<MissionBattlePassBlueprint>()[Season].Collection[TaskMissionType.BPSeasonal].TaskBattlePassCollection;
        var row = missions.First(each => each.TaskType == type);
        // The table counts levels from 1 and the game from 0, so a parameter of 5 means level 4.
        int level = row.NameParams[0] - 1;
        _run.World.Project.Resolve<GameClientTracker>().SetCurrentLevel(level, LevelDifficulty.Easy);
        Signals.Fire(new ClearLevelSignal { level = level });
        Player.GetBPMissionProgressAndStatus(Season, row.ID, TaskMissionType.BPSeasonal, out int reached, out _, out _);
        Assert.Equal(progress, reached);
    }

    [Fact]
    public void Missions_of_the_pass_give_it_experience_once()
    {
        var missions = Table<MissionBattlePassBlueprint>()[Season].Collection[TaskMissionType.BPDaily].TaskBattlePassCollection;
        var row = missions.First(each => each.TaskType == TaskType.UpgradeVehicle);
        Signals.Fire(new UpgradeSuccessfulSignal());
        Player.ScanCompleteMission(Season);
        // The finished mission has to be first in the list.
        Assert.Same(row, Player.GetAllBPMissionViewingData(Season)[0].record);
        Assert.True(Player.IsAnyMissionBPCompleted(Season));
        Player.ReceiveAllExpBPMission(Season);
        // Claims singly what was just claimed with the rest; the experience must still be that of
        // one reward.
        Player.ReceiveExpBPMission(Season, TaskMissionType.BPDaily, row.ID);
        Assert.Equal(row.Rewards[0].Amount, Player.GetCurrentExpBattlePass(Season));
    }

    [Fact]
    public void Only_missions_of_the_running_season_count()
    {
        // The upgrade mission has ID 1 under pass 1 and ID 0 under pass 0, so the ID in the result
        // tells which of the two was counted.
        var missions = new MissionBattlePassBlueprint();
        missions.DeserializeFromCsv("""
            BattlePassID,Type,ID,Name,NameParams,MaxProgress,Rewards,TaskType,Available
            1,BPDaily,0,task_login,1,1,BattlePassExp:0:20,Login,true
            ,,1,task_upgrade_vehicle,1,1,BattlePassExp:0:20,UpgradeVehicle,true
            0,BPDaily,0,task_upgrade_vehicle,1,1,BattlePassExp:0:20,UpgradeVehicle,true
            """);
        // The old tracker has to let go of the bus first, or it would count the upgrade as well,
        // by the project's own table.
        Table<PlayerTaskTracker>().Dispose();
        _run.World.Project.Create<PlayerTaskTracker>(missions).Initialize();
        Signals.Fire(new UpgradeSuccessfulSignal());
        Assert.Equal([0], Player.BattlePass(Season)!.BattlePassMission.DailyMissions.Select(task => task.ID));
    }

    /// <summary>
    /// Resolves anything in the project container, not only blueprints; the task tracker is fetched
    /// with it too.
    /// </summary>
    T Table<T>() where T : class => _run.World.Project.Resolve<T>();

    /// <summary>
    /// Takes the first row of that type and throws if there is none.
    /// </summary>
    PlayerTaskRecord Row<T>(TaskType type) where T : GenericBlueprintByRow<int, PlayerTaskRecord> => Table<T>().First(row => row.TaskType == type);

    (int, TaskStatus) Read(int id)
    {
        Player.GetDailyMissionProgressAndStatus(id, out int progress, out var status, out _);
        return (progress, status);
    }

    TaskStatus ReadStatus(int achievement)
    {
        Player.GetAchievementProgressAndStatus(achievement, out _, out var status, out _);
        return status;
    }

    /// <summary>To the first second of a day, while the game runs.</summary>
    void SkipTo(DateTime day)
    {
        // Jumps to one second before midnight and then runs for two, so that the day changes while
        // the loop is running. From 20:00 on the day before, the jump is 3:59:59.
        _run.World.Project.Resolve<TimeUpdater>().Skip(day - TimeUpdater.Now - TimeSpan.FromSeconds(1));
        _run.Run(2);
    }
}
