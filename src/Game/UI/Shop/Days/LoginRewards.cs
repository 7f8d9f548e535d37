namespace Drellix.Game.UI.Shop;

/// <summary>Gives a new player a reward a day, in their order. A day that he misses is not lost.</summary>
public sealed class LoginRewards(UserRecordManager player, LoginRewardBlueprint rewards)
{
    /// <summary>There is one for today.</summary>
    public bool IsOpen => player.CanClaimLoginReward() && player.CanRefreshLoginReward();

    /// <summary>How many days were claimed.</summary>
    public int Claimed => player.GetLoginRewardTimes();

    public ResourceRecord? GetReward(int day) =>
        rewards.GetLoginRecord(day) is { } row ? new ResourceRecord(row.ResourceType, row.RewardID, row.Amount) : null;

    /// <returns>What the player got; null when there is nothing for today.</returns>
    public ResourceRecord? Claim()
    {
        if (!IsOpen || GetReward(Claimed) is not { } reward) return null;
        player.SetLastRewardTimestamp(TimeUtils.GetCurrentTimestampInSeconds());
        player.IncreaseLoginRewardTimes();
        player.AddResource(reward, "login_reward");
        player.Save();
        return reward;
    }
}
