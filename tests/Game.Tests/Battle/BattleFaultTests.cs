/*
 * Plays battles up to moments where two events cross, such as a loss during a swap or a victory
 * during the offer of a revival, and checks that only the right one counts. The tests use
 * BattleRun, or VehicleRun where the battle needs two given vehicles, and step the game loop by
 * hand at sixty frames a second. Signals, buttons and direct damage bring about the events, so the
 * order of the lines in a test is the very thing it tests. What the player owns is changed in the
 * callback, before the battle loads.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class BattleFaultTests
{
    [Fact]
    public void A_boss_that_falls_after_the_defeat_wins_nothing()
    {
        // An ordinary nest marked as a boss, so that its fall could decide the battle.
        using var battle = new BattleRun(content: BattleRun.ContentWith("""<Template name="Chief" is="GunNest"><BaseEnemy isBoss="true"/></Template>"""));
        var boss = battle.Put("Chief", 10, 20);
        // The defeat has to come first; the blow after it must not turn the state into a victory.
        battle.Level.State = LevelState.Defeat;
        boss.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        Assert.Equal(LevelState.Defeat, battle.Level.State);
    }

    /// <summary>The first one fires a beam, whose rules leave a bullet where it is.</summary>
    [Fact]
    public void The_second_vehicle_fires_its_own_shots()
    {
        using var battle = new BattleRun(player =>
        {
            player.UnlockSlot(1);
            // The new vehicle takes slot 0 and the jeep moves to slot 1, so the battle begins with
            // the beam and the swap leads to the jeep.
            player.SetVehicleMapIDAtSlot(player.AddVehicleToInventory(VehicleConstants.ROGUE, 0, "test"), 0);
            player.SetVehicleMapIDAtSlot(VehicleConstants.JEEP, 1);
        });
        battle.Run(3.1f);
        battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        battle.Run(1);
        var squad = battle.Squad.Transform.Position;
        var nest = battle.Put("GunNest", squad.X, squad.Y + 6);
        // Losing any health is enough: it shows that the jeep's bullets travel the six units to
        // the nest.
        battle.RunUntil(() => nest.Health < nest.MaxHealth, 4);
    }

    [Fact]
    public void A_vehicle_lost_as_it_takes_over_is_lost_once()
    {
        using var battle = new BattleRun(static player =>
        {
            player.UnlockSlot(1);
            player.SetVehicleMapIDAtSlot(player.AddVehicleToInventory(VehicleConstants.LACERATOR, 0, "test"), 1);
        });
        battle.Run(3.1f);
        int lost = 0, swaps = 0;
        battle.Signals.Subscribe<PlayerDieSignal>(() => lost++);
        battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        // Subscribed after the click, so a swap signalled within the click itself is not counted.
        battle.Signals.Subscribe<SwapPlayerSignal>(() => swaps++);
        // No frame runs between the click and this blow, so it falls while the vehicle is taking
        // over.
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(1e6f);
        battle.Run(0.5f);
        // Compared as a pair, so a failure shows both counts. A second loss signal would mean that
        // the one blow had also cost the jeep.
        Assert.Equal((1, 1), (lost, swaps));
        Assert.Equal(VehicleConstants.JEEP, Assert.Single(battle.Squad.Object.GetAllBelow<GunProcessor>()).VehicleID);
    }

    [Fact]
    public void A_flame_that_has_cost_one_vehicle_hurts_the_next_one()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.LACERATOR, []);
        var flame = run.Battle.World.Content.Make("ExpressFlame", run.Battle.Level.Transform)!;
        flame.Transform.Position = run.Battle.Squad.Transform.Position;
        flame.Get<FlameStream>()!.ShootBullet();
        run.Battle.Run(0.1f);
        // The flame has had six frames to reach the first vehicle before that one is lost; it
        // stays in place for the next.
        run.Combat.TakeHPRemoval(1e6f);
        run.Battle.Run(0.2f);
        // Read after the change of vehicles, so the fall that follows is damage to the one that
        // took over.
        float full = run.Combat.Health;
        run.Battle.RunUntil(() => run.Combat.Health < full, 3);
    }

    /// <summary>Sand and acid also reach the wreck that lies in them.</summary>
    [Fact]
    public void What_slows_a_wreck_does_not_stay_with_it_when_another_vehicle_comes_back()
    {
        const int Slow = 52;
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.LACERATOR, []);
        run.Combat.TakeHPRemoval(1e6f);
        run.Battle.Run(1.2f);
        var speed = run.Stats.GetStat(StatDefinition.MovementSpeed);
        // Now the second vehicle is lost too, and the buff of the next line reaches a wreck. The
        // revival then brings back slot 0.
        run.Combat.TakeHPRemoval(1e6f);
        run.Battle.Squad.AddBuff(Slow, null, run.Battle.Squad);
        run.Battle.Revive();
        run.Battle.Run(6);
        // The stat was fetched before the second loss. A slowdown that is still attached would
        // keep its value apart from its base.
        Assert.Equal(speed.BaseValue, speed.Value);
    }

    [Fact]
    public void Coins_wait_for_a_squad_that_may_be_revived()
    {
        // The cash pays for the revival that is bought below with BtnCash.
        using var battle = new BattleRun(static player => player.AddCash(10_000, "test"), "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        var place = battle.Squad.Transform.Position + new Vector3(0, 5, 0);
        // Five coins of ten each make the 50 expected at the end. They appear before the squad
        // falls, so they are still on their way when the offer opens.
        battle.Signals.Fire(new SpawnCoinSignal { CoinAmount = 5, ValuePerCoin = 10, SpawnPosition = place });
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1e7f, 0, WMGunType.Neutral));
        battle.RunUntil(screens.PresenterIsShowing<UIPopupRevivePresenter>, 5);
        battle.Run(0.5f);
        screens.GetPresenterByType<UIPopupRevivePresenter>()!.View.BtnCash.Click();
        battle.Run(4);
        Assert.Equal(50, battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().TotalCoin);
    }

    /// <summary>What the squad has left behind may still win in the very frame of the offer.</summary>
    [Fact]
    public void A_battle_that_is_won_asks_for_no_revival()
    {
        using var battle = new BattleRun(scene: "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1e7f, 0, WMGunType.Neutral));
        battle.RunUntil(screens.PresenterIsShowing<UIPopupRevivePresenter>, 5);
        // Set while the offer is open: the result must come up and the offer must be gone by then.
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>, 5);
        Assert.False(screens.PresenterIsShowing<UIPopupRevivePresenter>());
    }

    /// <summary>The server answers when it likes, and may send the player home.</summary>
    [Fact]
    public void What_the_player_gets_during_a_battle_counts_after_it()
    {
        using var battle = new BattleRun();
        var squad = battle.World.Project.Resolve<SquadStats>();
        var total = squad.CurrentTotalStats;
        float damage = total.damage.Value;
        // A bonus that belongs to this battle only. It must last through the upgrade and the
        // signals below, and be gone after the battle.
        total.damage.AddModifier(new StatModifier(100, StatModType.PercentAdd));
        battle.Squad.Get<PlayerCombat>()!.TakeDamageByHealthPercent(50, KilledBy.PlayerShot, WMGunType.Neutral);
        // Health is already halved here, so a recalculation that refilled it would show up as a
        // difference.
        var before = (total.health, total.maxHealth.Value, total.damage.Value);
        battle.Player.UpgradeVehicleByMapID(VehicleConstants.JEEP);
        battle.World.Project.Signals.Fire<VipPointUpdateSignal>();
        battle.World.Project.Signals.Fire<LoadBlueprintDataSucceededSignal>();
        Assert.Same(total, squad.CurrentTotalStats);
        Assert.Equal(before, (total.health, total.maxHealth.Value, total.damage.Value));
        // Leaving the scene ends the battle, and only then may the totals be worked out anew.
        battle.World.Scenes.Unload(battle.World.Scenes.Active);
        Assert.Equal(squad.CurrentTotalStats.maxHealth.Value, squad.CurrentTotalStats.health);
        // The lower bound shows that the upgrade now counts. The upper one shows that the bonus is
        // gone, since it would lift the damage far beyond a tenth.
        Assert.InRange(squad.CurrentTotalStats.damage.Value, damage * 1.01f, damage * 1.1f);
    }

    [Fact]
    public void The_squad_cannot_leave_the_picture()
    {
        using var battle = new BattleRun(scene: "Level_1");
        var camera = battle.World.Scenes.FindFirst<CameraFollow>()!;
        battle.Drive(Key.S, 3);
        // The X of DeltaY is added to the height of the camera to get the lower limit for the
        // squad.
        Assert.True(battle.Squad.Transform.Position.Y > camera.Transform.Position.Y + camera.DeltaY.X, "It has driven out at the lower end.");
    }
}
