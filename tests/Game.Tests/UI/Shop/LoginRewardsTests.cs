/*
 * Checks that daily login rewards depend on the latest day already paid, by moving the shared
 * clock along a list of days and claiming on each.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Shop;

public sealed class LoginRewardsTests
{
    static readonly DateTime _firstDay = new(2026, 12, 23, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>Days since the first visit, and after each of them how many rewards the player has had.</summary>
    [Theory]
    [InlineData("0 0 1 2", "1 1 2 3")]
    [InlineData("0 3 40", "1 2 3")]
    [InlineData("0 1 0 1 2", "1 2 2 2 3")]
    [InlineData("0 1 2 3 4 5 6 7 8", "1 2 3 4 5 6 7 7 7")]
    public void One_a_day_in_their_order_and_none_for_a_clock_that_was_set_back(string days, string expected)
    {
        using var run = new PlayerRun(now: _firstDay);
        var rewards = new LoginRewards(run.Player, run.World.Project.Resolve<LoginRewardBlueprint>());
        var claimed = new List<int>();
        foreach (int day in days.Split(' ').Select(int.Parse))
        {
            TimeUpdater.Now = _firstDay.AddDays(day);
            rewards.Claim();
            claimed.Add(rewards.Claimed);
        }
        Assert.Equal(expected, string.Join(' ', claimed));
    }
}
