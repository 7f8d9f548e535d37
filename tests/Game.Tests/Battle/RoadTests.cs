/*
 * Checks the things that stand along a road and how they act on the squad: obstacles, wreckage,
 * birds, prisoners, trucks, falling trees, breaking ground, mines, rollers and arrows. Some tests
 * place a single template in the default battle with Stand, others load a scene in which the thing
 * is already set up and find it there. Shoot destroys a target at one blow, and Visit puts the
 * squad at a place and gives triggers 0.3 seconds to notice. Since Visit moves the squad without
 * driving, nothing on the way is touched.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class RoadTests
{
    static SceneObject Stand(BattleRun run, string template, float x, float y)
    {
        var thing = run.World.Content.Make(template, run.Level.Transform)!;
        // Set after the thing has its parent, so these are world coordinates, whatever the level's
        // own position.
        thing.Transform.Position = new Vector3(x, y, 0);
        return thing;
    }

    /// <summary>
    /// The damage is far above any health used here, so one call is enough.
    /// </summary>
    static void Shoot(ICombat thing) => thing.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral, KilledBy.PlayerShot));

    [Theory]
    [InlineData("Fence", true)]
    [InlineData("Crate", true)]
    [InlineData("Barrier", false)]
    [InlineData("Tent", false)]
    public void The_squad_breaks_through_what_is_weak_and_bounces_off_what_is_hard(string template, bool isWeak)
    {
        using var run = new BattleRun();
        var squad = run.Squad.Transform;
        float way = squad.Position.Y + 6;
        var thing = Stand(run, template, squad.Position.X, way);
        run.Drive(Key.W, 1.6f);
        // Both answers follow from the same flag: something weak is passed and gone, something
        // hard still stands and the squad is still before it.
        Assert.Equal((isWeak, isWeak), (squad.Position.Y > way, !thing.IsAlive()));
    }

    [Fact]
    public void A_vehicle_that_stops_at_a_wall_is_seen_before_it()
    {
        using var run = new BattleRun();
        var squad = run.Squad.Transform;
        Stand(run, "Barrier", squad.Position.X, squad.Position.Y + 6);
        run.Drive(Key.W, 2);
        Assert.InRange(Back(), 0.3f, 0.8f);
        run.Drive(Key.S, 0.5f);
        Assert.Equal(0, Back(), 0.01f);

        // How far the model is drawn behind the vehicle's real position, which is 0 on an open
        // road.
        float Back() => squad.Position.Y - run.Squad.ModelTrans.Position.Y;
    }

    [Fact]
    public void A_startled_bird_flies_its_way_and_no_further()
    {
        using var run = new BattleRun();
        var bird = Stand(run, "Crow", 0, 0).Transform;
        run.Run(0.5f);
        var from = bird.Position.Flat();
        // The tower breaks 7 units beside the bird, and that startles it.
        Shoot(Stand(run, "SupplyTower", 7, 0).Get<ICombat>()!);
        run.Run(1);
        Assert.InRange(Vector2.Distance(from, bird.Position.Flat()), 2, 10);
        run.Run(7);
        // The whole way is 26 across and 28 along, about 38.2 in a straight line. Eight seconds
        // after the start the bird must have stopped there, within 1 unit.
        Assert.Equal(new Vector2(26, 28).Length(), Vector2.Distance(from, bird.Position.Flat()), 1f);
    }

    [Fact]
    public void What_is_left_of_a_thing_blocks_nobody()
    {
        using var run = new BattleRun(scene: "RoadField");
        var barrier = run.World.Scenes.FindFirst<EnemyBarrier>()!;
        // Kept before the barrier is shot, as both measurements need the same place.
        var place = barrier.Transform.Position;
        Assert.True(DistanceToFree() > 0.8f);
        Shoot(barrier);
        run.Run(0.1f);
        Assert.True(DistanceToFree() < 0.8f);

        // The distance from the barrier's place to the nearest point a path may use: large while
        // the barrier blocks it, small once the way is free.
        float DistanceToFree() => Vector3.Distance(place, run.World.Paths.Nearest(place)!.Value.Position);
    }

    [Fact]
    public void Who_is_brought_to_the_pad_flies_home_once_and_works_there()
    {
        using var run = new BattleRun(scene: "Level_1");
        run.Run(0.2f);
        // Goes over a copy, since a killed enemy leaves the list of the living during the loop.
        foreach (var enemy in run.Level.AliveEnemies.ToArray()) Shoot(enemy);
        var prison = run.World.Scenes.FindFirst<EnemyPrison>()!;
        var pad = run.World.Scenes.FindFirst<RescueHelicopter>()!;
        run.Squad.Transform.Position = prison.Transform.Position + new Vector3(5, 0, 0);
        Shoot(prison);
        ChooseEscort(run);
        // The prisoner counts as rescued once the escort is chosen, but as waiting for the flight
        // home only after the squad has picked him up.
        Assert.Equal((1, 0), (run.Level.TotalRescuedPOWs, run.Level.GetNonValidatedPOWs));

        Visit(run, run.World.Scenes.FindFirst<Prisoner>()!.Transform.Position);
        Assert.Equal((1, 1), (run.Level.TotalRescuedPOWs, run.Level.GetNonValidatedPOWs));
        Visit(run, pad.Transform.Position);
        // Leaves the pad and comes back, so that a second visit could wrongly fly the same
        // prisoner again; the count must stay at 1.
        Visit(run, pad.Transform.Position + new Vector3(0, 8, 0));
        Visit(run, pad.Transform.Position);
        Assert.Equal((1, 0), (run.Level.FlownPOWs, run.Level.GetNonValidatedPOWs));

        var basement = run.World.Project.Resolve<BasementRecordManager>();
        int staff = basement.GetAllStaff().Count;
        run.Level.State = LevelState.Victory;
        // Waits for a sign that the victory has been recorded. The new staff member is compared
        // with the count taken before it.
        run.RunUntil(() => run.Player.GetMaxReachedLevel() > 0 || basement.GetAllStaff().Count > staff, 5);
        Assert.Equal(staff + 1, basement.GetAllStaff().Count);
    }

    [Fact]
    public void A_truck_that_is_stopped_lets_nobody_out()
    {
        using var run = new BattleRun(scene: "RoadField");
        // The truck is still inactive before the squad has come near, so a plain search would miss
        // it.
        var truck = run.World.Scenes.FindFirst<ReinforcementTruck>(withInactive: true)!;
        Visit(run, new Vector3(10, 60, 0));
        run.RunUntil(() => run.Level.TotalEnemy == 1);
        Shoot(truck);
        // The test with the resting battle shows that the next enemy is due within 2 seconds, so 4
        // are enough to prove that nobody else comes out.
        run.Run(4);
        Assert.Equal(1, run.Level.TotalEnemy);
    }

    [Fact]
    public void A_truck_lets_nobody_out_while_the_battle_rests()
    {
        using var run = new BattleRun(scene: "RoadField");
        Visit(run, new Vector3(10, 60, 0));
        run.RunUntil(() => run.Level.TotalEnemy == 1);
        // Frames go on while game time stands still. A truck that counted frames or real time
        // would let the next enemy out.
        run.World.Time.Scale = 0;
        run.Run(4);
        Assert.Equal(1, run.Level.TotalEnemy);
        run.World.Time.Scale = 1;
        run.RunUntil(() => run.Level.TotalEnemy == 2, 2);
    }

    [Fact]
    public void A_tree_falls_behind_the_squad_and_closes_the_road()
    {
        using var run = new BattleRun(scene: "RoadField");
        Visit(run, new Vector3(10, 58, 0));
        run.Run(1.5f);
        // The squad is put back close to the fallen tree and drives towards it for 2 seconds. It
        // must not get below 52.5, however long the key is held.
        run.Squad.Transform.Position = new Vector3(10, 55, 0);
        run.Drive(Key.S, 2);
        Assert.InRange(run.Squad.Transform.Position.Y, 52.5f, 55);
    }

    [Theory, InlineData("Blowout"), InlineData("GivingGround")]
    public void The_road_breaks_also_for_who_comes_along_its_other_side(string template)
    {
        using var run = new BattleRun();
        var squad = run.Squad.Transform;
        // The piece lies 12 units to the left, so the squad passes far from its middle and must
        // still set it off.
        var piece = Stand(run, template, squad.Position.X - 12, squad.Position.Y + 12);
        run.Drive(Key.W, 1.5f);
        Assert.True(piece.Transform.Find("Hole")!.Object.IsActive);
    }

    /// <summary>The line that sets it off lies across the whole road.</summary>
    [Theory, InlineData(5), InlineData(15)]
    public void A_road_that_will_break_is_open_until_then(float x)
    {
        using var run = new BattleRun(scene: "TriggerField");
        var line = new Vector3(x, 11, 0);
        // A path point within 0.8 counts as open here, the same limit as for the barrier above.
        Assert.True(Vector3.Distance(line, run.World.Paths.Nearest(line)!.Value.Position) < 0.8f);
    }

    [Fact]
    public void A_roller_hurts_whoever_stands_in_its_bed()
    {
        using var run = new BattleRun(scene: "RoadField");
        float health = run.Squad.Get<PlayerCombat>()!.Health;
        run.Squad.Transform.Position = new Vector3(10, 44, 0);
        run.RunUntil(() => run.Squad.Get<PlayerCombat>()!.Health < health, 6);
    }

    [Fact]
    public void An_arrow_shows_the_way_to_the_next_enemy_after_a_while_and_to_the_gate_at_the_end()
    {
        using var run = new BattleRun(scene: "Level_0");
        var arrows = run.Squad.Object.GetAllBelow<PointingTowardTarget>();
        run.Run(20);
        // The first arrow points to the gate, the second to an enemy. Neither shows at 20 seconds,
        // and the second does by 27.
        Assert.Equal([false, false], Shown());
        run.Run(7);
        Assert.Equal([false, true], Shown());
        foreach (var enemy in run.Level.AliveEnemies.ToArray()) Shoot(enemy);
        run.Run(0.5f);
        Assert.Equal([true, false], Shown());

        // Evaluated anew at each comparison, as the query is lazy.
        IEnumerable<bool> Shown() => arrows.Select(arrow => arrow.Transform.Find("Turn")!.Object.IsActive);
    }

    [Theory, InlineData(2, true), InlineData(6, false)]
    public void A_mine_from_the_sky_hurts_whoever_stays_near_it(float distance, bool isHurt)
    {
        using var run = new BattleRun();
        var combat = run.Squad.Get<PlayerCombat>()!;
        float health = combat.Health;
        var place = run.Squad.Transform.Position;
        var mine = Stand(run, "TimerMine", place.X + distance, place.Y);
        run.Run(3.3f);
        // Nobody is hurt up to 3.3 seconds. By 3.7 the mine has gone off and is gone itself,
        // whether or not it hit.
        Assert.Equal(health, combat.Health);
        run.Run(0.4f);
        Assert.Equal((isHurt, false), (combat.Health < health, mine.IsAlive()));
    }

    [Fact]
    public void A_repeater_counts_until_it_is_started_anew()
    {
        using var run = new BattleRun(scene: "RoadField");
        var repeater = run.World.Scenes.FindFirst<Repeater>()!;
        Assert.Equal(3, Flashes(repeater.ForceStart));
        // The three flashes are used up by now, so starting without force gives none. ForceStart
        // sets the count back.
        Assert.Equal(0, Flashes(repeater.StartRepeat));
        Assert.Equal(3, Flashes(repeater.ForceStart));

        int Flashes(Action start)
        {
            var light = repeater.Transform.Find("Light")!.Object;
            int count = 0;
            start();
            for (int i = 0; i < 120; i++)
            {
                // Looks before and after a single frame, so each change from lit to dark counts
                // once, even if the light was on at the start.
                bool before = light.IsActive;
                run.World.Loop.Frames(1);
                if (before && !light.IsActive) count++;
            }
            return count;
        }
    }

    static void Visit(BattleRun run, Vector3 place)
    {
        run.Squad.Transform.Position = place;
        run.Run(0.3f);
    }

    static void ChooseEscort(BattleRun run)
    {
        var screens = run.World.Project.Resolve<IScreenManager>();
        run.RunUntil(() => screens.PresenterIsShowing<UIPopUpSelectMinionPresenter>(), 5);
        var popup = screens.GetPresenterByType<UIPopUpSelectMinionPresenter>()!;
        // The click waits until the popup has finished moving in.
        run.RunUntil(() => !popup.InTransition, 3);
        popup.View.SelectItems[0].Object.GetBelow<Button>()!.Click();
        run.Run(1.5f);
    }

    [Fact]
    public void A_prisoner_who_comes_out_under_the_squad_gets_in()
    {
        using var run = new BattleRun();
        var prisoner = run.World.Content.Make("FreedPrisoner", run.Level.Transform)!;
        var place = run.Squad.Transform.Position;
        prisoner.Transform.Position = place + new Vector3(2, 0, 0);
        // He walks to the spot where the squad already stands, so he has to be taken in without
        // the squad driving up to him.
        prisoner.Get<Prisoner>()!.MoveOutFromPrison(0, place);
        run.Run(1);
        Assert.Equal(1, run.Level.TotalRescuedPOWs);
    }
}
