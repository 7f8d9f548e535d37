/*
 * Plays whole boss levels in a simulated battle and checks what a fight does and what it leaves
 * behind: phases, shots, coins, drones and the player's progress. A test builds a BattleRun, often
 * with levels already won through WinLevelsBelow, and lets EnterArena clear the guards and drive
 * through the gate; field levels are driven into directly. HurtTo then brings the boss to a share
 * of its health and Kill ends it, both through Hit and so through TakeDamage. EnterArena has to
 * come before them, as it returns the boss they work on. BegunFight builds on the same helpers.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class BossFightTests
{
    [Fact]
    public void Turnpike_is_beaten_and_leaves_a_drone()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 4), "Level_4");
        var boss = EnterArena(battle, "Turnpike");
        var place = boss.Transform.Position;
        HurtTo(battle, boss, 0.55f);
        battle.RunUntil(() => Vector3.Distance(place, boss.Transform.Position) > 5, 8);
        Kill(boss);
        // No time runs between the kill and this check, so the victory has to be set within the
        // call that takes the last health.
        Assert.Equal(LevelState.Victory, battle.Level.State);

        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => screens.PresenterIsShowing<UIPopupPickupDronePresenter>(), 8);
        Assert.False(screens.PresenterIsShowing<ScreenResultOuttroPresenter>());
        screens.GetPresenterByType<UIPopupPickupDronePresenter>()!.View.BtnClaim.Click();
        battle.RunUntil(() => screens.PresenterIsShowing<ScreenResultOuttroPresenter>(), 5);
        // Levels 0 to 3 were won beforehand and level 4 here, which makes 5 the highest level
        // reached; the claimed drone is the only one.
        Assert.Equal((5, 1), (battle.Player.GetMaxReachedLevel(), battle.Player.GetDrones().Count));
    }

    /// <summary>Its drone takes seconds to come, and many a player has seen enough by then.</summary>
    [Fact]
    public void Whose_program_is_killed_as_Turnpike_falls_has_won_one_drone()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 4), "Level_4");
        Kill(EnterArena(battle, "Turnpike"));
        // The popup has been neither awaited nor claimed at this point, yet the level and the
        // drone must already be there for RunAfterKill, which reads them with Owned.
        battle.Run(0.5f);
        Assert.Equal((5, 1), RunAfterKill.See(battle.World, Owned));

        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(screens.PresenterIsShowing<UIPopupPickupDronePresenter>, 8);
        screens.GetPresenterByType<UIPopupPickupDronePresenter>()!.View.BtnClaim.Click();
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>, 5);
        // Claiming must not give the drone a second time, so the pair is the same as before the
        // popup.
        Assert.Equal((5, 1), Owned(battle.Player));

        static (int Levels, int Drones) Owned(UserRecordManager player) => (player.GetMaxReachedLevel(), player.GetDrones().Count);
    }

    [Fact]
    public void Who_knows_Turnpike_sees_the_result_at_once()
    {
        // Six won levels are 0 to 5, so level 4 is among them and this is a second victory over
        // the same boss.
        using var battle = new BattleRun(player => WinLevelsBelow(player, 6), "Level_4");
        Kill(EnterArena(battle, "Turnpike"));
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => screens.PresenterIsShowing<ScreenResultOuttroPresenter>(), 6);
        Assert.Empty(battle.Player.GetDrones());
    }

    [Fact]
    public void Ploughman_burns_the_ground_before_it_falls()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 9), "Level_9");
        var boss = EnterArena(battle, "Ploughman");
        HurtTo(battle, boss, 0.45f);
        battle.RunUntil(() => battle.World.Scenes.FindFirst<DOTZone>() is not null, 8);
        Kill(boss);
        battle.RunUntil(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<ScreenResultOuttroPresenter>, 8);
        Assert.Equal(10, battle.Player.GetMaxReachedLevel());
        Assert.True(battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().TotalCoin > 0, "Nobody has collected its coins.");
    }

    /// <summary>It may burn on, or run into a mine.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void A_boss_that_falls_just_after_the_squad_is_beaten_and_leaves_its_coins(float seconds)
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 9), "Level_9");
        var boss = EnterArena(battle, "Ploughman");
        // The squad falls first, and with seconds at 0 the boss follows with no time run in
        // between. The level still has to count as won in both cases.
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(10_000_000, 0, WMGunType.Neutral));
        battle.Run(seconds);
        Kill(boss);
        battle.RunUntil(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<ScreenResultOuttroPresenter>, 8);
        Assert.Equal(10, battle.Player.GetMaxReachedLevel());
        var parts = battle.World.Scenes.Active.Container;
        Assert.True(parts.Resolve<PlayerItemReceiver>().TotalCoin >= parts.Resolve<EnemyBlueprint>().GetCoin(boss.Id));
    }

    /// <summary>Who has left the marked ground in time drives on.</summary>
    [Theory]
    [InlineData(8, true)]
    [InlineData(14.5f, false)]
    public void The_pulse_of_Humming_Top_stops_whoever_is_near(float distance, bool isStopped)
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 14), "Level_14");
        var boss = EnterArena(battle, "Humming Top");
        OpenArena(battle);
        HurtTo(battle, boss, 0.5f);
        battle.RunUntil(() => battle.World.Scenes.FindFirst<EMPCollider>() is not null, 20);
        // The squad is placed only now that the collider of the pulse exists, so the distance
        // counts from where the boss stands at that moment.
        battle.Squad.Transform.Position = boss.Transform.Position - new Vector3(0, distance, 0);
        battle.Run(2);
        float before = battle.Squad.Transform.Position.X;
        battle.Drive(Key.D, 0.5f);
        Assert.Equal(isStopped, battle.Squad.Transform.Position.X - before < 0.1f);
    }

    /// <summary>They come down where it was when they left.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_rockets_of_Siege_Mule_miss_whoever_drives_on(bool drives)
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 29), "Level_29");
        EnterArena(battle, "Siege Mule");
        OpenArena(battle);
        var squad = battle.World.Scenes.FindFirst<PlayerCombat>()!;
        battle.RunUntil(() => battle.World.Scenes.FindFirst<ACurveMissile>() is not null, 8);
        float before = squad.Health;
        for (int i = 0; i < 6; i++)
        {
            // Each jump puts ten units between the squad and the place it had when the rockets
            // left, then a second passes. Six jumps lead 60 units away, which is why the arena is
            // opened first.
            if (drives) battle.Squad.Transform.Position += new Vector3(10, 0, 0);
            battle.Run(1);
        }
        Assert.Equal(drives, squad.Health == before);
    }

    /// <summary>Its rack has to turn faster than it trots round its yard.</summary>
    [Fact]
    public void Siege_Mule_aims_while_it_trots()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 29), "Level_29");
        EnterArena(battle, "Siege Mule");
        battle.Protect();
        battle.RunUntil(AreRocketsInTheAir, 8);
        battle.Run(3);
        battle.RunUntil(AreRocketsInTheAir, 2.5f);

        bool AreRocketsInTheAir() => battle.World.Scenes.FindFirst<ACurveMissile>() is not null;
    }

    /// <summary>Its marks and rockets go with it, also when it falls in the middle of an attack.</summary>
    [Fact]
    public void Old_Whirl_takes_its_rows_along()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 24), "Level_24");
        var boss = EnterArena(battle, "Old Whirl");
        HurtTo(battle, boss, 0.6f);
        // The kill has to fall into the middle of an attack, so it waits for the first lane. The
        // health is read just before it, since earlier attacks may already have cost some.
        battle.RunUntil(() => battle.World.Scenes.FindFirst<GroundLane>() is not null, 8);
        float squadHealth = battle.World.Scenes.FindFirst<PlayerCombat>()!.Health;
        Kill(boss);
        battle.Run(2);
        Assert.Null(battle.World.Scenes.FindFirst<GroundLane>());
        Assert.Null(battle.World.Scenes.FindFirst<EnemyBulletBaseVly>());
        Assert.Equal(squadHealth, battle.World.Scenes.FindFirst<PlayerCombat>()!.Health);
    }

    /// <summary>A new phase stops the train wherever it is.</summary>
    [Fact]
    public void Iron_Caravan_stays_on_its_rails()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 19), "Level_19");
        var boss = EnterArena(battle, "Iron Caravan");
        var start = boss.Transform.Position;
        battle.RunUntil(() => Vector3.Distance(start, boss.Transform.Position) > 10, 8);
        HurtTo(battle, boss, 0.6f);
        for (int i = 0; i < 40; i++)
        {
            battle.Run(0.25f);
            // Divides the offset from the centre (10, 260) by the radii of the oval track, so a
            // point on the rails has the length 1: (17.7, 260) gives (1, 0) and (10, 273.2) gives
            // (0, 1). Five percent either way is allowed.
            var place = (boss.Transform.Position.Flat() - new Vector2(10, 260)) / new Vector2(7.7f, 13.2f);
            Assert.InRange(place.Length(), 0.95f, 1.05f);
        }
        Assert.InRange(Vector3.Distance(start, boss.Transform.Position), 0, 0.5f);
    }

    /// <summary>Its last wagon is still at the upper end when the engine has reached the lower one.</summary>
    [Fact]
    public void Iron_Caravan_drops_its_mines_where_the_squad_drives()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 19), "Level_19");
        EnterArena(battle, "Iron Caravan");
        var area = battle.World.Scenes.FindFirst<WagonDropMineArea>()!;
        battle.RunUntil(() => Mines().Count > 0, 12);
        for (int i = 0; i < 20; i++)
        {
            // The mines are looked up anew in each step, so those dropped during these four
            // seconds are checked as well.
            Assert.All(Mines(), mine => Assert.True(area.CheckPointInsideArea(mine.Transform.Position), $"One lies at {mine.Transform.Position}."));
            battle.Run(0.2f);
        }

        List<TimerMine> Mines() => battle.World.Scenes.FindAll<TimerMine>();
    }

    /// <summary>The train drives on, whoever stands between it and a wall.</summary>
    [Theory]
    [InlineData(-5.5f, -9.2f)]
    [InlineData(-2.3f, -12.6f)]
    [InlineData(7.7f, 0)]
    public void Iron_Caravan_presses_nobody_through_a_wall(float x, float y)
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 19), "Level_19");
        EnterArena(battle, "Iron Caravan");
        battle.HoldFire();
        battle.Protect();
        var middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position;
        // The starts lie on an oval around the middle with the same radii as the track, 7.7 and
        // 13.2, and so in the way of the train: -5.5 / 7.7 is about -0.71 and -9.2 / 13.2 about
        // -0.70, which gives a length of about 1.
        battle.Squad.Transform.Position = middle + new Vector3(x, y, 0);
        for (int i = 0; i < 160; i++)
        {
            battle.Run(0.1f);
            AssertOnFloor(battle.Squad.Transform.Position - middle);
        }
    }

    /// <summary>However hard it is rammed, hooked or blown.</summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(1, 0)]
    [InlineData(0, -1)]
    [InlineData(0, 1)]
    public void Nothing_throws_the_squad_out_of_an_arena(float x, float y)
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 4), "Level_4");
        EnterArena(battle, "Turnpike");
        var middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position;
        battle.Squad.Transform.Position = middle + new Vector3(6, 0, 0);
        battle.Squad.Get<PlayerMovement>()!.StartMoveKnockBack(90, new Vector3(x, y, 0));
        battle.Run(1);
        AssertOnFloor(battle.Squad.Transform.Position - middle);
    }

    [Fact]
    public void A_squad_that_comes_back_on_its_way_to_a_boss_is_led_on()
    {
        using var battle = new BattleRun(null, "TurnpikeField");
        // Its skill is ready then.
        battle.Run(40);
        battle.Drive(Key.W, 1.2f);
        Assert.Equal(LevelState.FacingBoss, battle.Level.State);
        battle.Squad.Get<PlayerCombat>()!.TakeHPRemoval(1e7f);
        battle.RunUntil(() => battle.World.Time.Scale == 0, 5);
        battle.Revive();
        battle.Run(0.2f);
        int skills = 0;
        battle.Signals.Subscribe<ActiveAbilitySignal>(() => skills++);
        float x = battle.Squad.Transform.Position.X;
        battle.Drive(Key.Space, 0.1f);
        battle.Drive(Key.A, 0.5f);
        // The keys must have no effect while the squad is led, though its skill is ready: it
        // neither moves sideways nor uses the skill.
        Assert.Equal(x, battle.Squad.Transform.Position.X, 0.1f);
        Assert.Equal(0, skills);
    }

    [Fact]
    public void The_wagons_of_Iron_Caravan_fall_with_it()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 19), "Level_19");
        var boss = EnterArena(battle, "Iron Caravan");
        var wagon = battle.Level.AliveEnemies.First(static enemy => enemy is WagonSlot);
        float before = boss.Health;
        wagon.TakeDamage(new DamageInfo(100, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        Assert.True(boss.Health < before);
        Kill(wagon);
        Assert.Equal(LevelState.Victory, battle.Level.State);
        // Equal totals mean that the engine and the other wagons are counted dead as well, though
        // only one wagon has taken a deadly hit.
        Assert.Equal(battle.Level.TotalEnemy, battle.Level.TotalDeadEnemy);
    }

    /// <summary>Its walls come in rows, which go on when the action that has begun them is over.</summary>
    [Fact]
    public void The_Weaver_ends_no_wall_after_its_death()
    {
        using var battle = new BattleRun(null, "WeaverField");
        battle.DriveIntoFight();
        battle.HoldFire();
        battle.Protect();
        var walls = battle.World.Scenes.FindAll<VlyHorizontalNLinearShot>();
        battle.RunUntil(() => walls.Exists(static wall => wall.IsShooting), 40);
        Kill(battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!);
        battle.Run(1);
        Assert.Equal(0, VlyBulletManager.Instance.Count);
    }

    /// <summary>It falls on whoever stays, and would hide him if it came down on top.</summary>
    [Fact]
    public void Bell_Jar_comes_down_beside_the_squad()
    {
        using var battle = new BattleRun(null, "BellJarField");
        battle.DriveIntoFight();
        battle.Protect();
        var boss = battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!;
        HurtTo(battle, boss, 0.2f);
        // Height is negative Z here: below -20 the boss is high above the ground, and exactly 0
        // means that it has landed.
        battle.RunUntil(() => boss.Transform.Position.Z < -20, 10);
        battle.RunUntil(() => boss.Transform.Position.Z == 0, 5);
        Assert.InRange(Vector3.Distance(boss.Transform.Position, battle.Squad.Transform.Position), 2.7f, 4);
    }

    [Fact]
    public void Its_shots_end_with_the_boss()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 4), "Level_4");
        var boss = EnterArena(battle, "Turnpike");
        battle.RunUntil(() => VlyBulletManager.Instance.Count > 0, 8);
        Kill(boss);
        battle.Run(0.1f);
        Assert.Equal(0, VlyBulletManager.Instance.Count);
    }

    [Fact]
    public void A_weak_moment_makes_hits_harder()
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, 9), "Level_9");
        var boss = EnterArena(battle, "Ploughman");
        float usual = Hit(boss), most = usual;
        // Each look at the condition hits the boss for 10 and measures what that cost. If a usual
        // hit costs 10, the first wait is for one above 14 and the second for one below 11, so the
        // weakness has to come and also to pass.
        battle.RunUntil(() => (most = Hit(boss)) > usual * 1.4f, 8);
        battle.RunUntil(() => Hit(boss) < usual * 1.1f, 5);
    }

    /// <summary>For places that lie further away than its walls.</summary>
    static void OpenArena(BattleRun battle) => battle.World.Scenes.FindFirst<KeepsSquadIn>(withInactive: true)!.Enabled = false;

    /// <summary>
    /// Expects a place relative to the middle of the arena, not one in the world. The floor is not
    /// symmetric: it reaches 15.1 up but only 13.7 down.
    /// </summary>
    static void AssertOnFloor(Vector3 place)
    {
        Assert.InRange(place.X, -8.9f, 8.9f);
        Assert.InRange(place.Y, -13.7f, 15.1f);
    }

    /// <summary>
    /// The end is not included: 4 completes the levels 0 to 3, and 0 completes none.
    /// </summary>
    internal static void WinLevelsBelow(UserRecordManager player, int end)
    {
        for (int level = 0; level < end; level++) player.CompleteLevel(level, LevelDifficulty.Easy, 111);
    }

    /// <summary>Beats the guards of the level and drives through the gate, to the start of the fight.</summary>
    internal static BaseEnemy EnterArena(BattleRun battle, string name)
    {
        battle.Run(0.1f);
        Assert.DoesNotContain(battle.Level.AliveEnemies, static enemy => enemy.IsBoss);
        // Loops over a copy, so that a kill may take the enemy out of the list while the loop is
        // still running.
        foreach (var enemy in battle.Level.AliveEnemies.ToArray()) Kill(enemy);
        battle.Run(2);
        // Set down three units below the gate, the squad has to pass it with one second of driving
        // up. The level must then be at FacingBoss and, within six seconds, at StartedBossFight.
        battle.Squad.Transform.Position = battle.World.Scenes.FindFirst<BossGate>()!.Transform.Position - new Vector3(0, 3, 0);
        battle.Drive(Key.W, 1);
        Assert.Equal(LevelState.FacingBoss, battle.Level.State);
        battle.RunUntil(() => battle.Level.State == LevelState.StartedBossFight, 6);
        var boss = battle.Level.AliveEnemies.Single(static enemy => enemy.IsBoss);
        Assert.Equal(name, boss.GetEnemyRecord().Name);
        Assert.InRange(Vector3.Distance(boss.Transform.Position, battle.Squad.Transform.Position), 9, 22);
        return boss;
    }

    /// <summary>
    /// Hits for a tenth of the full health every 0.2 seconds, so the boss has time to change its
    /// phase on the way. It can end below the share: with 1000 health and hits at full strength,
    /// 0.55 takes five hits and stops at 500. The boss must be open to damage, since only lost
    /// health ends the loop.
    /// </summary>
    internal static void HurtTo(BattleRun battle, BaseEnemy boss, float share)
    {
        while (boss.Health > boss.MaxHealth * share)
        {
            Hit(boss, boss.MaxHealth / 10);
            battle.Run(0.2f);
        }
    }

    internal static void Kill(BaseEnemy enemy) => Hit(enemy, 1_000_000);

    /// <returns>What it cost.</returns>
    static float Hit(BaseEnemy enemy, float damage = 10)
    {
        // The cost is read from the health and not from the damage asked for, so that defence and
        // weak moments show in it.
        float before = enemy.Health;
        enemy.TakeDamage(new DamageInfo(damage, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        return before - enemy.Health;
    }
}
