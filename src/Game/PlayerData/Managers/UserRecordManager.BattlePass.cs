/*
 * Starts a pass over when its table row names a new season, adds experience, and tells which level
 * rewards can be claimed. The level isn't stored with the pass: it is looked up from the
 * experience, and the claim checks compare with it. A caller asks CanReceiveReward, grants the
 * reward itself and then calls MarkRewardReceived. The passes live in Data.BattlePass, and a
 * missing one reads as no experience with its rewards taken.
 */
namespace Drellix.Game.PlayerData.Managers;

// The season of the battle pass: its experience and the rewards of its levels, which the callers grant.

public sealed partial class UserRecordManager
{
    [Inject] readonly PlayerBattlePassBlueprint _battlePasses;

    public BattlePassRecord? BattlePass(int battlePassID) => Data.BattlePass.GetBPRecordWithID(battlePassID);

    /// <summary>Begins anew with each season. One that a wrong clock had ended comes back with all that is in it.</summary>
    public void CheckInitBattlePass()
    {
        foreach (var kind in Enum.GetValues<BattlePassType>())
        {
            if (!_battlePasses.TryGetValue((int)kind, out var row) || !row.Available) continue;
            long start = row.StartTime;
            if (BattlePass(row.BattlePassID) is not { } pass) continue;
            if (pass.SwitchTo(start)) Mirror.SendSeqMess(new CSUpdateBP(pass.ID, pass));
            // Left alone are a pass of this very season and one with a later start, as long as
            // that start isn't from a wrong clock. Any other goes on to begin anew.
            if (pass.StartTime == start || (pass.StartTime > start && !TimeUtils.IsFromWrongClock(pass.StartTime))) continue;
            // Fired before Init, while the pass still holds the season that ended. Without a start
            // above 0 there was no season to report as over.
            if (pass.StartTime > 0) signalBus.Fire(new BattlePassSeasonOverSignal { battlePassID = row.BattlePassID });
            pass.Init(row.BattlePassID, start);
            Mirror.SendSeqMess(new CSUpdateBP(pass.ID, pass));
            signalBus.Fire<CompleteTaskSignal>();
        }
    }

    public bool IsBattlePassIDValid(int battlePassID) => _battlePasses.GetValueOrDefault(battlePassID) is { Available: true };

    public bool CanAccessBattlePass(int battlePassID) => IsOpen(Feature.BattlePass);

    public string GetNoticeNotAccessBattlePass(int battlePassID) => ScriptLocalization.lock_battle_pass;

    public void UpgradePremiumBattlePass(int battlePassID)
    {
        if (!IsBattlePassIDValid(battlePassID) || BattlePass(battlePassID) is not { } pass) return;
        pass.UpgradePass();
        Mirror.SendSeqMess(new CSUpdateBP(pass.ID, pass));
    }

    public bool IsUpgradeBattlePass(int battlePassID) => BattlePass(battlePassID) is { IsUpgradePass: true };

    public void AddExpBattlePass(int battlePassID, int exp, string where, string? details = null)
    {
        if (BattlePass(battlePassID) is not { } pass) return;
        pass.Exp += exp;
        _resources.TellSpecial(ResourceType.BattlePassExp, battlePassID, exp, where, details);
        // Sends the new total, while TellSpecial above gets only the gain.
        Mirror.SendSeqMess(new CSUpdateBPExp(battlePassID, pass.Exp));
    }

    public int GetCurrentExpBattlePass(int battlePassID) => BattlePass(battlePassID)?.Exp ?? 0;

    public int GetCurrentLevelBattlePass(int battlePassID) => _battlePasses.GetLevelWithExp(battlePassID, GetCurrentExpBattlePass(battlePassID));

    public bool IsMaxLevelPB(int battlePassID) => GetCurrentLevelBattlePass(battlePassID) == _battlePasses.GetMaxLevelBattlePass(battlePassID);

    /// <summary>The level was reached, and its reward was not taken.</summary>
    public bool CanReceiveReward(BattlePassRewardType type, int battlePassID, int level)
    {
        if (type == BattlePassRewardType.Premium && !IsUpgradeBattlePass(battlePassID)) return false;
        return !IsReceivedReward(type, battlePassID, level) && GetCurrentLevelBattlePass(battlePassID) >= level;
    }

    public bool IsAnyRewardCanClaim(int battlePassID)
    {
        if (BattlePass(battlePassID) is not { } pass) return false;
        // Level 0 has a reward too: at level 2 the loop looks at 2, 1 and 0. Premium rewards count
        // only for an upgraded pass.
        for (int level = GetCurrentLevelBattlePass(battlePassID); level >= 0; level--)
            if (!pass.IsReceivedCommonReward(level) || (pass.IsUpgradePass && !pass.IsReceivedPremiumReward(level))) return true;
        return false;
    }

    /// <summary>
    /// A missing pass or another type answers true, so that CanReceiveReward offers nothing for it.
    /// </summary>
    public bool IsReceivedReward(BattlePassRewardType type, int battlePassID, int level) => type switch
    {
        BattlePassRewardType.Premium => BattlePass(battlePassID)?.IsReceivedPremiumReward(level) ?? true,
        BattlePassRewardType.Common => BattlePass(battlePassID)?.IsReceivedCommonReward(level) ?? true,
        _ => true,
    };

    /// <summary>
    /// Marks the pass without a message through Mirror; MarkRewardReceived marks and sends.
    /// </summary>
    public void MarkCommonRewardReceived(int battlePassID, int level) => BattlePass(battlePassID)?.ReceiveCommonReward(level);

    public void MarkPremiumRewardReceived(int battlePassID, int level) => BattlePass(battlePassID)?.ReceivePremiumReward(level);

    /// <summary>
    /// Whether the level was reached isn't asked here, so CanReceiveReward has to come first.
    /// </summary>
    public void MarkRewardReceived(BattlePassRewardType type, int battlePassID, int level)
    {
        if (BattlePass(battlePassID) is not { } pass) return;
        if (type == BattlePassRewardType.Premium) pass.ReceivePremiumReward(level);
        if (type == BattlePassRewardType.Common) pass.ReceiveCommonReward(level);
        Mirror.SendSeqMess(new CSUpdateBPReward(battlePassID, pass.BattlePassReward));
    }
}
