namespace Drellix.Game.PlayerData.Managers;

// The battle pass: so far only what other screens ask about it.

public sealed partial class UserRecordManager
{
    [Inject] readonly PlayerBattlePassBlueprint _battlePasses;

    public bool CanAccessBattlePass(int battlePassID) => IsOpen(Feature.BattlePass);

    public string GetNoticeNotAccessBattlePass(int battlePassID) => ScriptLocalization.lock_battle_pass;

    public int GetCurrentExpBattlePass(int battlePassID) => Data.BattlePass.GetBPRecordWithID(battlePassID)?.Exp ?? 0;

    public int GetCurrentLevelBattlePass(int battlePassID) => _battlePasses.GetLevelWithExp(battlePassID, GetCurrentExpBattlePass(battlePassID));

    public bool IsAnyRewardCanClaim(int battlePassID)
    {
        if (Data.BattlePass.GetBPRecordWithID(battlePassID) is not { } pass) return false;
        for (int level = GetCurrentLevelBattlePass(battlePassID); level >= 0; level--)
            if (!pass.IsReceivedCommonReward(level) || (pass.IsUpgradePass && !pass.IsReceivedPremiumReward(level))) return true;
        return false;
    }

    public bool IsAnyMissionBPCompleted(int battlePassID) => Data.BattlePass.GetBPRecordWithID(battlePassID)?.BattlePassMission is { } missions
        && (HasComplete(missions.DailyMissions) || HasComplete(missions.WeeklyMissions) || HasComplete(missions.SeasonalMissions));

    static bool HasComplete(List<TaskData> tasks) => tasks.Exists(task => task.MissionStatus == (int)Records.TaskStatus.Complete);
}
