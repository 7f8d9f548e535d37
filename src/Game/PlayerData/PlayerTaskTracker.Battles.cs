/*
 * Turns the signals of a battle into progress of tasks and of achievements that go tier by tier.
 * ListenToBattles subscribes the handlers; plain counts go on to Add, while clears and hits first
 * ask FindTier what the current tier wants and then call SetAchievement. Class missions of the
 * battle pass take a way of their own, because they must also match a level. Several handlers read
 * the level, difficulty or kind of battle from run, so it still has to describe that battle when
 * the signals arrive.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.PlayerData;

// What battles count for. Level numbers begin at 1.

public sealed partial class PlayerTaskTracker
{
    /// <summary>Each tier of the achievements for hits asks for the last level of the next zone.</summary>
    const int LevelsPerZone = 5;

    const int FewHits = 3;

    static readonly (TaskType Task, VehicleClass Class)[] _classTasks =
    [
        (TaskType.CompleteCampaignLevelWithFighterVehicle, VehicleClass.Fighter),
        (TaskType.CompleteCampaignLevelWithRangerVehicle, VehicleClass.Ranger),
        (TaskType.CompleteCampaignLevelWithMarksmanVehicle, VehicleClass.Marksman),
    ];

    void ListenToBattles()
    {
        Listen<CompleteMissionSignal>(signal => OnMissionCompleted(signal.missionId));
        Listen<KillEnemySignal>(OnEnemiesKilled);
        // The signal counts levels from 0, the handler from 1.
        Listen<ClearLevelSignal>(signal => OnLevelWon(signal.level + 1));
        Listen<HitCountSignal>(signal => OnHitsCounted(signal.hitCount));
        Listen<CheckComboSignal>(signal => OnCombo(signal.combo));
    }

    void OnMissionCompleted(int mission)
    {
        if (mission == 0) Add(TaskType.CompleteDefenseMission);
        if (mission == 1) Add(TaskType.CompleteInterceptionMission);
        // Missions 0 and 1 count twice, for their own task and for this one.
        Add(TaskType.CompleteAnyMission);
    }

    void OnEnemiesKilled(KillEnemySignal signal)
    {
        int crushed = signal.killByCrush, energy = signal.killByEnergy, kinetic = signal.killByKinetic;
        if (crushed > 0) Add(TaskType.KillEnemyByCrush, crushed);
        if (energy > 0) Add(TaskType.KillEnemyByEnergy, energy);
        if (kinetic > 0) Add(TaskType.KillEnemyByKinetic, kinetic);
        // One for the whole signal: 3 crushed and 2 killed by energy add 3 and 2 above, and 1
        // here.
        if (crushed + energy + kinetic > 0) Add(TaskType.KillEnemy);
    }

    void OnLevelWon(int level)
    {
        CheckClearedLevels(level, run.CurrentLevelDifficulty);
        if (player.GetNumberVehiclesInSlot() == 1) Add(TaskType.CompleteAnyLevelWith1Vehicle);
        switch (run.CurrentLevelDifficulty)
        {
            case LevelDifficulty.Easy:
                Add(TaskType.CompleteEasyLevel);
                CheckClassTasks(level);
                break;
            case LevelDifficulty.Normal: Add(TaskType.CompleteNormalLevel); break;
            case LevelDifficulty.Hard: Add(TaskType.CompleteHardLevel); break;
        }
    }

    /// <summary>Missions of the battle pass that name a level and one class for the whole squad.</summary>
    void CheckClassTasks(int level)
    {
        foreach (var (task, vehicles) in _classTasks)
        {
            if (!squad.IsEquipAllSameClassVehicle(vehicles)) continue;
            foreach (var pass in _passes)
                foreach (var kind in _passMissionTypes)
                    if (FindPassMission(pass, kind, task) is { NameParams: [var wanted, ..] } mission && wanted == level)
                        CompletePassMission(pass, kind, mission.ID);
        }
    }

    void CompletePassMission(BattlePassType pass, TaskMissionType kind, int id)
    {
        player.GetBPMissionProgressAndStatus((int)pass, id, kind, out _, out var status, out _);
        // Winning the level again must not touch a finished mission: one whose reward is received
        // would be set back to Complete.
        if (status is TaskStatus.Complete or TaskStatus.Received) return;
        player.UpdateBattlePassMissionProgress((int)pass, kind, id, 1, TaskStatus.Complete);
    }

    /// <summary>The achievements that ask for one level after the other.</summary>
    /// <param name="difficulty">Of the battle that was won just now. What was won before counts whatever came after it.</param>
    void CheckClearedLevels(int level, LevelDifficulty difficulty = LevelDifficulty.Easy)
    {
        // With a tier Level of 4, level number 5 passes and level number 4 does not.
        if (difficulty == LevelDifficulty.Easy && FindTier(TaskType.ClearLevelEasy) is { } toClear && level > toClear.Level)
            SetAchievement(TaskType.ClearLevelEasy, 1);
        if (FindTier(TaskType.ClearZone) is { } toMaster && level > toMaster.Level)
            SetAchievement(TaskType.ClearZone, player.GetAllStarsAtLevel(toMaster.Level));
    }

    /// <summary>Only the campaign counts, with the squad of the garage.</summary>
    void OnHitsCounted(int hits)
    {
        if (!run.NotSelectAnything) return;
        // No hits count for both achievements, 3 hits only for the second, 4 for neither.
        if (hits == 0) CheckHits(TaskType.NoHitLevel);
        if (hits <= FewHits) CheckHits(TaskType.ThreeHitLevel);
    }

    void CheckHits(TaskType type)
    {
        // A tier Level of 0 asks for level 5 and one of 1 for level 10, so in the latter case only
        // a CurrentLevel of 9 fits. Later levels do not stand in for it.
        if (FindTier(type) is { } tier && run.CurrentLevel + 1 == (tier.Level + 1) * LevelsPerZone) SetAchievement(type, 1);
    }

    void OnCombo(int combo)
    {
        if (!run.IsTrySomething) SetAchievement(TaskType.Combo, combo);
    }

    /// <summary>The tier that the player works on.</summary>
    AchievementLevelRecord? FindTier(TaskType type)
    {
        // Null comes back when no row is available, and also when the row has no record for the
        // player's tier. Callers then skip the achievement.
        if (Find(achievements, type) is not { } row) return null;
        player.GetAchievementProgressAndStatus(row.ID, out _, out _, out int tier);
        return row.LevelRecords.GetValueOrDefault(tier);
    }
}
