using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Sells levels of the battle pass. What the player has gathered within his level stays his.</summary>
public sealed class LevelPurchase(UserRecordManager player, PlayerBattlePassBlueprint passes, Till till)
{
    const string Where = "purchase_level_bp";

    /// <summary>How many levels there are above the player's own.</summary>
    public int GetLevelsLeft(int battlePassID) => passes.GetMaxLevelBattlePass(battlePassID) - player.GetCurrentLevelBattlePass(battlePassID);

    /// <summary>Of the next so many levels.</summary>
    public ResourceRecord GetPrice(int battlePassID, int count)
    {
        int level = player.GetCurrentLevelBattlePass(battlePassID);
        return passes.GetTotalPriceBuyLevelToLevel(battlePassID, level, level + count - 1);
    }

    /// <summary>What the next so many levels give, of both tracks if the player has the pass.</summary>
    public ResourceRecord[] GetRewards(int battlePassID, int count)
    {
        int level = player.GetCurrentLevelBattlePass(battlePassID);
        var rewards = passes.GetAllCommonRewardsFromLevelToLevel(battlePassID, level + 1, level + count);
        if (!player.IsUpgradeBattlePass(battlePassID)) return rewards;
        var premium = passes.GetAllPremiumRewardsFromLevelToLevel(battlePassID, level + 1, level + count);
        return UIServices.Combine([.. rewards, .. premium], showAmount: true, forceStaffFirst: true);
    }

    /// <returns>False when there are not so many levels or the player cannot pay them; then nothing changes.</returns>
    public bool Buy(int battlePassID, int count)
    {
        if (count < 1 || count > GetLevelsLeft(battlePassID)) return false;
        int level = player.GetCurrentLevelBattlePass(battlePassID);
        int exp = passes.GetTotalExpUntilLevel(battlePassID, level + count) - passes.GetTotalExpUntilLevel(battlePassID, level);
        // The window that sells them has said before that the price is not there.
        if (!till.Buy([GetPrice(battlePassID, count)], Where, notEnough: static () => { })) return false;
        player.AddExpBattlePass(battlePassID, exp, Where);
        return true;
    }
}
