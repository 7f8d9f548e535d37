namespace Drellix.Game.App.Signals;

// What tasks and achievements count.

public sealed class UpgradeSuccessfulSignal
{
    public int vehicleID;
}

public sealed class UpgradeSuccessPassiveSignal;

public sealed class CompleteUpRankFacility
{
    public FacilityType type;
    public bool isSuccess;
}

public sealed class CompleteDeploymentSignal
{
    public int completedAmount;
}

public sealed class CheckAttendanceSignal;

public sealed class EnhanceWMToMaxLvSignal;

public sealed class HitCountSignal
{
    public int hitCount;
}

public sealed class CheckComboSignal
{
    public int combo;
}

public sealed class ReceiveAchievementSignal
{
    public TaskType taskType;
}

public sealed class ClearLevelSignal
{
    public int level;
}

public sealed class KillEnemySignal
{
    public int killByKinetic;
    public int killByEnergy;
    public int killByCrush;
}

public sealed class ClaimAllAchievementSignal
{
    public List<int> taskIDs = [];
}

public sealed class CompleteMissionSignal
{
    public int missionId;
}

public sealed class ReceivePlayerTaskSignal
{
    public TaskMissionType taskMissionType;
    public int missionCompletedAmount;
}

public sealed class CompleteTaskSignal;

/// <summary>A new day or week has brought new tasks. Where a server tells the time, that is a moment after the day changed.</summary>
public sealed class NewTasksSignal;

/// <summary>The record of a battle pass is about to begin a new season. Until then it is that of the old one.</summary>
public sealed class BattlePassSeasonOverSignal
{
    public int battlePassID;
}
