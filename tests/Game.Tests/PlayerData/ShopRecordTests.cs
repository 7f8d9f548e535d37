/*
 * Checks the shop side of a player's record through a PlayerRun, which xUnit builds anew for each
 * test and disposes after it. Refused calls answer false, and accepted calls after them show that
 * the refusal changed nothing.
 */
namespace Drellix.Game.Tests.PlayerData;

public sealed class ShopRecordTests : IDisposable
{
    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Timed_offers_begin_once_and_leave_the_sale_when_bought()
    {
        Assert.False(Player.AddDynamicPackage(7, 1, 0));
        Assert.True(Player.AddDynamicPackage(7, 1, 1000));
        Assert.False(Player.AddDynamicPackage(7, 1, 2000));
        Assert.True(Player.AddDynamicPackage(7, 2, 1000));
        Assert.False(Player.BuyDynamicPack(7, 3));
        Assert.True(Player.BuyDynamicPack(7, 1));
        Assert.Equal([2], Player.GetAllAvailableDynamicPackWithID(7).Select(pack => pack.SubID));
        // Three entries match the three accepted calls, two offers and one purchase; the refused
        // ones sent nothing.
        Assert.Equal(["c3.22", "c3.22", "c3.22"], _run.Sent);
    }

    [Fact]
    public void Attended_days_only_move_forward_and_begin_anew_with_a_purchase()
    {
        Assert.True(Player.BuyAttendancePack(1000));
        Assert.False(Player.BuyAttendancePack(1000));
        // Day 3 may follow day 1, but the second 1 and the late 2 are refused.
        Assert.Equal([true, true, false, true, false], new[] { 0, 1, 1, 3, 2 }.Select(Player.AddAttendanceCheck));
        Assert.True(Player.BuyAttendancePack(2000));
        Assert.True(Player.AddAttendanceCheck(0));
    }

    [Fact]
    public void Every_banner_gives_a_reward_for_each_draw_and_its_extra()
    {
        foreach (var banner in _run.World.Project.Resolve<GachaBlueprint>())
        {
            var rewards = Player.EquipmentGacha(banner.ID, 10);
            // Ten draws give 11 rewards: the last one holds the extra, ten times its amount.
            Assert.Equal((11, banner.ExtraReward.Amount * 10), (rewards.Length, rewards[^1].Amount));
        }
    }

    [Fact]
    public void Free_spins_are_not_overdrawn()
    {
        int spins = Player.GetStaffFreeSpins();
        Assert.False(Player.MinusStaffFreeSpins(spins + 1));
        Assert.False(Player.MinusStaffFreeSpins(-1));
        // Taking exactly all of them works only if both refusals left the balance alone.
        Assert.True(Player.MinusStaffFreeSpins(spins));
        Assert.Equal(0, Player.GetStaffFreeSpins());
    }
}
