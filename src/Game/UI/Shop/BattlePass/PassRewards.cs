namespace Drellix.Game.UI.Shop;

/// <summary>Gives the rewards of the levels that were reached, each of them once.</summary>
public sealed class PassRewards(UserRecordManager player, StaffHiring staffHiring, PlayerBattlePassBlueprint passes)
{
    const string Where = "battle_pass";

    /// <summary>Levels keep their rewards when the season is over.</summary>
    /// <returns>What the player got; nothing when there is nothing to claim.</returns>
    public ResourceRecord[] Claim(int battlePassID, BattlePassRewardType type, int level)
    {
        if (!passes.IsStarted(battlePassID) || !player.CanReceiveReward(type, battlePassID, level)) return [];
        if (passes.GetRewardsAtLevel(battlePassID, type, level) is not [var first, ..] rewards) return [];
        player.MarkRewardReceived(type, battlePassID, level);
        if (first.Type == ResourceType.Staff) return [.. staffHiring.HireByRank(rewards.Select(reward => reward.ItemID))];
        player.AddResource(first, Where);
        return [first];
    }

    /// <summary>Everything that was reached and not taken, on both tracks.</summary>
    public ResourceRecord[] ClaimAll(int battlePassID)
    {
        var claimed = new List<ResourceRecord>();
        for (int level = 0; level <= player.GetCurrentLevelBattlePass(battlePassID); level++)
            foreach (var type in Enum.GetValues<BattlePassRewardType>()) claimed.AddRange(Claim(battlePassID, type, level));
        return UIServices.Combine(claimed, showAmount: true, forceStaffFirst: true);
    }
}
