/*
 * Checks what becomes of an account marked as legacy: its belongings are valued, taken away and
 * paid for, once. The constructor opens a bare scene and fills the user record with known amounts,
 * which the tests change through Run or Pay and then read back from the same record.
 */
namespace Drellix.Game.Tests.App.Scenes;

public sealed class OldAccountCompensationTests : IDisposable
{
    readonly GameRun _game = new("""<Scene name="Start"/>""");
    readonly UserRecord _record;

    public OldAccountCompensationTests()
    {
        _game.Open("Start");
        _record = _game.Get<UserRecord>();
        _record.Data!.Resource.Gold = 1000;
        _record.Data.Resource.EvoGear = 5;
        _record.Data.Resource.EvoEngine[2] = 3;
        _record.Data.Resource.EvoEngine[9] = 4;
        _record.Data.Inventory.AddWeapon(1, 0, [], false);
        _record.Other!.Legacy = true;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_old_account_starts_anew_once()
    {
        var compensation = _game.World.Project.Create<OldAccountCompensation>();
        compensation.Run();
        // The second run must change nothing, as the first has marked the account.
        compensation.Run();

        var resource = _record.Data!.Resource;
        // Of the engines only those at index 2 are gone; the 4 at index 9 stay.
        Assert.Equal((50, 0, 0, 4), (resource.Gold, resource.EvoGear, resource.EvoEngine[2], resource.EvoEngine[9]));
        Assert.Empty(_record.Data.Inventory.Weapons);
        Assert.True(_record.Other!.Marked);
    }

    [Fact]
    public void An_old_account_is_paid_for_what_it_had()
    {
        var worth = _game.World.Project.Create<OldAccountWorth>();
        Assert.Equal((300, 2000, 3 * 175), (worth.Cash, worth.Coins, worth.NewCoins));
        int cash = _record.Data!.Resource.Cash;
        Assert.True(_game.World.Project.Create<OldAccountCompensation>().Pay(worth));
        // Pay also does the reset: the 1000 gold give way to 50 before 2000 are added, while cash
        // is added to what was there.
        Assert.Equal((50 + 2000, cash + 300), (_record.Data.Resource.Gold, _record.Data.Resource.Cash));
    }

    [Fact]
    public void A_failure_on_the_way_leaves_the_account_as_it_was()
    {
        // The missing list makes the run fail. Run must not throw, and gold, gear, weapons and
        // mark must be as before.
        _record.Data!.TasksData.AchievementsData.TasksData = null!;
        _game.World.Project.Create<OldAccountCompensation>().Run();

        Assert.Equal((1000, 5), (_record.Data.Resource.Gold, _record.Data.Resource.EvoGear));
        Assert.Single(_record.Data.Inventory.Weapons);
        Assert.False(_record.Other!.Marked);
    }
}
