/*
 * Tests the trial drive of a vehicle or drone in the scene "Level_Try", from the start through
 * victory or defeat to the return home. Begin prepares the player and the selection before the
 * battle starts, and the tests then read stats, level state and screens from the project's
 * container. Where a new scene is loaded, they wait in real time as well as in battle time.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class TestDriveTests
{
    const int Tried = 5, Drone = 6;

    [Fact]
    public void The_tried_vehicle_drives_alone_and_is_as_good_as_indestructible()
    {
        using var drive = Begin(Tried, -1);
        var stats = drive.World.Project.Resolve<SquadStats>();
        Assert.Equal(Tried, stats.GetCurrentVehicleId());
        // The trial vehicle has about a million health, which is what makes it nearly
        // indestructible.
        Assert.InRange(stats.CurrentTotalStats.health, 1_000_000, 1_100_000);
        Assert.True(TrackerOf(drive).ContainScreen(typeof(InfoCarPresenter)));
    }

    [Fact]
    public void Repairs_are_as_large_as_in_any_battle()
    {
        using var drive = Begin(Tried, -1);
        var combat = drive.Squad.Get<PlayerCombat>()!;
        // Damage comes first, since a vehicle at full health leaves no room for a repair.
        combat.TakeHPRemoval(10_000);
        float before = combat.Health;
        combat.Healing(0, 10, isExtra: false, includeFX: false);
        // A repair reckoned from the trial's million of health would go far beyond 500.
        Assert.InRange(combat.Health - before, 50, 500);
    }

    [Fact]
    public void Losing_ends_it_though_others_wait_in_the_garage()
    {
        using var drive = Begin(Tried, -1);
        drive.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000_000, 0, WMGunType.Neutral));
        drive.RunUntil(() => drive.Level.State == LevelState.Defeat, 5);
    }

    [Fact]
    public void A_drone_flies_beside_the_first_vehicle()
    {
        using var drive = Begin(-1, Drone);
        Assert.Equal(0, drive.World.Project.Resolve<SquadStats>().GetCurrentVehicleId());
        Assert.Single(drive.World.Scenes.FindAll<BaseDrone>());
        Assert.False(TrackerOf(drive).ContainScreen(typeof(InfoCarPresenter)));
    }

    [Fact]
    public void The_way_home_waits_for_the_pause_after_the_end()
    {
        using var drive = Begin(Tried, -1);
        drive.RunUntil(() => drive.Level.State == LevelState.Started);
        // The end is set by hand, and Escape at once asks for the pause. While the popup is open,
        // 6 seconds must pass without leaving the scene.
        drive.Level.State = LevelState.Victory;
        drive.Drive(Key.Escape, 0.2f);
        var screens = drive.World.Project.Resolve<IScreenManager>();
        drive.RunUntil(() => screens.PresenterIsShowing<UIPopupPausePresenter>(), 5);
        drive.Run(6);
        Assert.Equal("Level_Try", drive.World.Scenes.Active.Name);

        screens.GetPresenterByType<UIPopupPausePresenter>()!.View.BtnContinue.Click();
        drive.RunUntil(() =>
        {
            // Battle seconds run faster than real ones, so each check sleeps a millisecond to give
            // the loading real time.
            Thread.Sleep(1);
            return drive.World.Scenes.Active.Name != "Level_Try";
        }, 100);
    }

    [Fact]
    public void The_squad_of_the_garage_comes_back()
    {
        using var drive = Begin(Tried, -1);
        var load = drive.World.Scenes.Load("BattleField");
        drive.RunUntil(() =>
        {
            Thread.Sleep(1);
            return load.IsDone;
        }, 100);
        Assert.False(TrackerOf(drive).IsTrySomething);
        // The trial's million must be gone, so a limit of 5000 tells the two squads apart.
        Assert.InRange(drive.World.Project.Resolve<SquadStats>().CurrentTotalStats.maxHealth.Value, 1, 5000);
    }

    static GameClientTracker TrackerOf(BattleRun drive) => drive.World.Project.Resolve<GameClientTracker>();

    /// <summary>
    /// Minus one leaves a choice empty. The second vehicle in slot 1 is there so that a defeat can
    /// be tested with others in reserve. The callback uses World.Current because the BattleRun is
    /// still being constructed.
    /// </summary>
    static BattleRun Begin(int vehicle, int drone) => new(
        player =>
        {
            player.UnlockSlot(1);
            player.AddVehicleToInventory(1, 0, "test");
            player.SetVehicleMapIDAtSlot(1, 1);
            World.Current.Project.Resolve<GameClientTracker>().SetTrySelection(vehicle, -1, drone);
        },
        "Level_Try");
}
