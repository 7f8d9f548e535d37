namespace Drellix.Game.PlayerData.Managers;

// Tasks, achievements and the battle pass: so far only what others call.

public sealed partial class UserRecordManager
{
    /// <summary>The achievement for collecting vehicles when the table has none.</summary>
    const int CollectVehicleAchievement = 7;

    [Inject] readonly AchievementBlueprint _achievements;

    public int GetAchievementPoints() => Data.TasksData.PointAchievement;

    public void AddExpBattlePass(int battlePassID, int exp, string where, string? details = null)
    {
        if (Data.BattlePass.GetBPRecordWithID(battlePassID) is not { } pass) return;
        pass.Exp += exp;
        _resources.TellSpecial(ResourceType.BattlePassExp, battlePassID, exp, where, details);
        Mirror.SendSeqMess(new CSUpdateBPExp(battlePassID, pass.Exp));
    }

    /// <summary>Starts the achievement for collecting vehicles anew, unless one of its tiers was reached.</summary>
    public void ForceSetCollectVehicleRecord()
    {
        var row = _achievements.FirstOrDefault(each => each is { TaskType: TaskType.CollectVehicle, Available: true });
        int id = row?.ID ?? CollectVehicleAchievement;
        var tasks = Data.TasksData.AchievementsData.TasksData;
        var task = tasks.Find(each => each.ID == id);
        if (task is { DoingLevel: > 0 }) return;
        if (task is null) tasks.Add(task = new TaskData { ID = id });
        (task.CurrentProgress, task.MissionStatus, task.DoingLevel) = (1, (int)Records.TaskStatus.Doing, 0);
        Mirror.SendSeqMess(new CSUpdateAchievement([task]));
    }
}
