/*
 * Plays the interception missions: stages 0 to 2 have a train whose wagons are the goals,
 * LevelInterception_3 a single target. Damage to these is told by DealObjectiveDamageSignal, from
 * which the HUD works out the percentage and the goals reached; the battle ends when all is
 * destroyed or the train gets away. StartTrain loads a stage and hands out the wagons in their
 * order from the front, and Hit takes a share of a unit's health. Further tests check how trains,
 * trolleys, lamps and the camera move, and that the ground around the rails is closed.
 */
using Drellix.Game.Battle.Missions;
using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Game.Tests.Battle.Missions;

public sealed class InterceptionTests
{
    [Theory]
    [InlineData(20, LevelState.Defeat)]
    [InlineData(40, LevelState.Victory)]
    public void A_caravan_that_gets_away_has_lost_if_enough_of_it_is_scrap(int percent, LevelState end)
    {
        using var run = StartTrain(out var wagons);
        // Each wagon loses the same share, so the whole train loses it too. The first goal lies at
        // 30 percent, between the two cases.
        foreach (var wagon in wagons) Hit(wagon, percent);
        // Damage alone does not decide the battle while wagons are left; the result comes only
        // once the train is gone.
        Assert.Equal(LevelState.Started, run.Level.State);
        // Pushes the train far along its line at once instead of waiting for it to drive there.
        run.World.Scenes.FindFirst<SplineFollower>()!.Move(5000);
        run.Run(0.5f);
        Assert.Equal(end, run.Level.State);
    }

    /// <summary>One hit may reach several.</summary>
    [Theory]
    [InlineData(0.297f, 30, 1)]
    [InlineData(1, 100, 3)]
    public void A_goal_counts_as_soon_as_the_player_reads_its_number(float share, float shown, int goals)
    {
        using var run = StartTrain(out var wagons);
        var hud = run.World.Scenes.FindFirst<AMissionHUD>()!;
        // The signal is fired directly, without hurting a wagon. A share of 0.297 is 29.7 percent,
        // which the player reads as 30, so the first goal has to count; a share of 1 reaches all
        // three goals in one step.
        run.Signals.Fire(new DealObjectiveDamageSignal { damage = wagons.Sum(static wagon => wagon.MaxHealth) * share });
        Assert.Equal((shown, goals), (hud.PercentMission, hud.Milestone));
    }

    /// <summary>The share beside it goes on counting.</summary>
    [Fact]
    public void The_notice_of_a_goal_names_that_goal()
    {
        using var run = StartTrain(out var wagons);
        run.Signals.Fire(new DealObjectiveDamageSignal { damage = wagons.Sum(static wagon => wagon.MaxHealth) * 0.34f });
        var notice = run.World.Scenes.FindFirst<AMissionHUD>()!.Object.GetAllBelow<Label>().Single(static label => label.Object.Name == "textNoticed");
        // The damage is 34 percent, but the goal it passed is 30, and that is the number the
        // notice must give.
        Assert.Contains("30", notice.Text);
    }

    [Fact]
    public void A_train_without_wagons_is_beaten_and_breaks_apart_while_it_stops()
    {
        using var run = StartTrain(out var wagons);
        foreach (var wagon in wagons) Hit(wagon, 200);
        Assert.Equal(LevelState.Victory, run.Level.State);
        run.Run(4.5f);
        Assert.All(wagons, static wagon => Assert.True(wagon.Object.Get<TrainBreakOff>()!.IsLoose));
        var engine = run.World.Scenes.FindFirst<LocomotiveWagon>()!.Transform;
        var place = engine.Position;
        run.Run(0.2f);
        // The wagons have broken off by now and the engine has come to rest: it may creep 0.1
        // units at most in 0.2 seconds.
        Assert.InRange(Vector3.Distance(place, engine.Position), 0, 0.1f);
    }

    [Fact]
    public void A_burnt_wagon_stays_in_the_train_as_long_as_it_draws_a_whole_one()
    {
        using var run = StartTrain(out var wagons);
        Hit(wagons[2], 200);
        run.Run(1);
        // The wagon behind it is still whole and hangs on this one, so the burnt one must not
        // break off yet.
        Assert.False(IsLoose(wagons[2]));
        Hit(wagons[3], 200);
        run.Run(4);
        Assert.True(IsLoose(wagons[2]) && IsLoose(wagons[3]));
        // With the last two wagons burnt, both come off together, while the whole one in front of
        // them stays coupled.
        Assert.False(IsLoose(wagons[1]));
        var wreck = wagons[3].Transform.Find("RotateBody/Body/Visual/Dead")!;
        Assert.True(wreck.Object.IsActive);
        Assert.InRange(Vector3.Distance(wagons[3].Transform.Position, wreck.Position), 0.5f, 8);
        // The wreck's up axis has to point along negative Z, within about 26 degrees. The bound
        // below -1 only leaves room for rounding.
        Assert.InRange(wreck.Up.Z, -1.01f, -0.9f);
        // Coupled wagons are about 4 units apart, so more than 10 shows that the train has driven
        // on without the loose ones.
        Assert.True(Vector3.Distance(wagons[1].Transform.Position, wagons[2].Transform.Position) > 10);
    }

    /// <summary>After half a minute all of it is in a bend. Each stage stands for one of the ways that trains take.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 4)]
    [InlineData(2, 5)]
    public void Wagons_keep_to_the_rails_and_to_their_distance(int stage, int count)
    {
        using var run = StartTrain(out var wagons, stage, count);
        run.Run(24);
        var line = run.World.Scenes.FindAll<PathCurve>().Single(static curve => curve.Object.Name == "Line");
        foreach (var wagon in wagons)
            Assert.InRange(Enumerable.Range(0, 8000).Min(i => Vector3.Distance(line.At(i / 8000f), wagon.Transform.Position)), 0, 0.4f);
        // Pairs each wagon with the next one: four wagons give three pairs.
        foreach (var (front, back) in wagons.Zip(wagons.Skip(1)))
            Assert.InRange(Vector3.Distance(front.Transform.Position, back.Transform.Position), 3.8f, 4.2f);
    }

    [Fact]
    public void A_single_target_tells_only_the_health_that_it_had()
    {
        using var run = new BattleRun(scene: "LevelInterception_3");
        run.Run(1);
        var target = run.World.Scenes.FindFirst<InterceptObjectiveTarget>()!;
        float told = 0;
        run.Signals.Subscribe<DealObjectiveDamageSignal>(signal => told += signal.damage);
        // Three hits of 60 percent ask for 180, yet only 100 may be told: 60, then the 40 that are
        // left, then nothing. Otherwise the HUD would count more than the target had.
        for (int i = 0; i < 3; i++) Hit(target, 60);
        Assert.Equal(target.MaxHealth, told, 1f);
        Assert.Equal(LevelState.Victory, run.Level.State);
    }

    /// <summary>A stun stops it, and so does the loss of a vehicle, for a moment.</summary>
    [Fact]
    public void A_single_target_that_was_stopped_drives_on_from_there()
    {
        const int stunnedByBlade = 44;
        using var run = new BattleRun(scene: "LevelInterception_3");
        var target = run.World.Scenes.FindFirst<InterceptObjectiveTarget>()!;
        run.Run(6);
        var place = target.Transform.Position;
        target.AddBuff(stunnedByBlade, null, target);
        run.Run(1.6f);
        // At least 2 units show that it drives again after the stun, at most 6 that it did not
        // leap ahead to where it would have been.
        Assert.InRange(Vector3.Distance(place, target.Transform.Position), 2, 6);
    }

    [Fact]
    public void A_trolley_runs_on_out_of_sight_until_it_is_shot()
    {
        using var run = StartTrain(out _);
        // Of the followers that stay awake, this is the one that has come furthest along its line.
        var trolley = run.World.Scenes.FindAll<StaysAwake>().Select(static unit => unit.Object.Get<SplineFollower>()!)
            .MaxBy(static follower => follower.Progress)!;
        float start = trolley.Progress;
        run.Run(5);
        Assert.True(trolley.Progress > start);
        Hit(trolley.Object.Get<BaseEnemy>()!, 200);
        float end = trolley.Progress;
        run.Run(1);
        // Read right after the hit and again a second later, the progress must be exactly the
        // same: a trolley that was shot does not roll out.
        Assert.Equal(end, trolley.Progress);
    }

    /// <summary>Whoever comes down in the rock beside the lane is never seen again, and cannot be hit.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 4)]
    [InlineData(2, 5)]
    public void Lifters_set_everybody_down_on_free_ground(int stage, int count)
    {
        using var run = StartTrain(out _, stage, count);
        var before = run.Level.AliveEnemies.ToHashSet();
        // The lifters are told to drop at once, so the test need not wait for their flight.
        foreach (var lifter in run.World.Scenes.FindAll<DropHelicopter>()) lifter.DropEnemy();
        run.Run(3.5f);
        // Only those who were not alive before have come down from a lifter.
        var landed = run.Level.AliveEnemies.Except(before).Select(static man => man.Transform.Position.Flat()).ToList();
        // Without this check the test would pass when nobody was dropped at all.
        Assert.NotEmpty(landed);
        // One place is enough, since a single hit already fails the test.
        var hits = new CastHit[1];
        const int solid = (1 << Layers.Obstacle) | (1 << Layers.HighBlock) | (1 << Layers.PathBlock);
        Assert.All(landed, place => Assert.Equal(0, run.World.Physics.CircleOverlap(place, 0.1f, solid, hits, triggers: false)));
    }

    /// <summary>Beyond the rails is only rock: the train would run over whoever gets there.</summary>
    [Fact]
    public void Nobody_drives_onto_the_rails_around_the_ring()
    {
        using var run = StartTrain(out _);
        var line = run.World.Scenes.FindAll<PathCurve>().Single(static curve => curve.Object.Name == "Line");
        // Lengths along the line: the check goes from 45 to 279 in steps of one unit.
        const float start = 45, round = 234;
        for (float way = start; way < start + round; way++)
        {
            var place = line.At(line.ShareAt(way)).Flat();
            var ahead = Vector2.Normalize(line.At(line.ShareAt(way + 1)).Flat() - place);
            // The direction of travel turned a quarter clockwise: (0, 1) becomes (1, 0). From each
            // point something that blocks paths must stand within 5 units on that side.
            var inward = new Vector2(ahead.Y, -ahead.X);
            Assert.True(run.World.Physics.CircleCast(place, 0.4f, inward, 5, 1 << Layers.PathBlock, out _, triggers: false), $"open at {place}");
        }
    }

    [Fact]
    public void The_bar_in_the_west_sinks_while_the_truck_drives_over_it()
    {
        using var run = new BattleRun(scene: "LevelInterception_3");
        var bar = run.World.Scenes.FindAll<SinkingBar>().Single(static bar => bar.Object.Name == "WestBar").Transform;
        var beam = bar.Find("Body/Beam")!;
        var truck = run.World.Scenes.FindFirst<InterceptObjectiveTarget>()!.Transform;
        Assert.Equal(0, beam.LocalPosition.Y);
        run.RunUntil(() => Vector3.Distance(truck.Position, bar.Position) < 4, 30);
        // With the truck within 4 units the beam has sunk by 1 to 2 units. It must come back to
        // exactly 0 afterwards.
        Assert.InRange(beam.LocalPosition.Y, -2, -1);
        run.RunUntil(() => beam.LocalPosition.Y == 0);
    }

    [Fact]
    public void Lamps_blink_only_where_the_train_comes()
    {
        using var run = StartTrain(out _);
        var engine = run.World.Scenes.FindFirst<LocomotiveWagon>()!.Transform;
        var lamps = run.World.Scenes.FindAll<CrossingLamp>();
        var lit = new HashSet<CrossingLamp>();
        // A blinking lamp is dark part of the time, so those that were lit are gathered over ten
        // looks, 0.1 seconds apart.
        for (int i = 0; i < 10; i++)
        {
            run.Run(0.1f);
            lit.UnionWith(lamps.Where(static lamp => lamp.Transform.Find("Light")!.Object.IsActive));
        }
        Assert.NotEmpty(lit);
        Assert.All(lit, lamp => Assert.InRange(Vector3.Distance(lamp.Transform.Position, engine.Position), 0, 32));
    }

    /// <summary>The picture leans to the train, which passes on each side. At the end it looks to the wrecks.</summary>
    [Theory]
    [InlineData(-4, 44)]
    [InlineData(24, 44)]
    [InlineData(10, 16)]
    public void The_squad_stays_well_in_the_picture_while_that_leans_to_the_train(float x, float y)
    {
        using var run = StartTrain(out var wagons);
        // Only the wagons stay alive, so guards can neither hurt the squad nor take part in the
        // outcome.
        foreach (var guard in run.Level.AliveEnemies.Except(wagons).ToList()) guard.KnockOut();
        // The lean begins only once the wide lens is switched on, so the squad is placed after
        // that.
        run.RunUntil(() => run.World.Scenes.FindFirst<WideLens>() is { Object.IsActive: true });
        run.Squad.Transform.Position = new Vector3(x, y, 0);
        run.Run(4);
        // The part of the canvas in which the squad has to stay, in canvas units.
        var free = new Area(new Vector2(-400, -250), new Vector2(400, 500));
        for (int i = 0; i < 50; i++) Look(1);
        foreach (var wagon in wagons) Hit(wagon, 200);
        Assert.Equal(LevelState.Victory, run.Level.State);
        // After the victory the camera turns to the wrecks, so it is watched for four more
        // seconds, in steps of half a second.
        for (int i = 0; i < 8; i++) Look(0.5f);

        // Runs the battle on, then checks where the squad's place falls on the canvas.
        void Look(float seconds)
        {
            run.Run(seconds);
            var place = run.World.Scenery.Cameras.Main!.WorldToCanvas(run.Squad.Transform.Position).Flat();
            Assert.True(free.Contains(place), $"{place}");
        }
    }

    /// <summary>
    /// Loads a stage and lets it run for half a second before it collects the wagons. The count is
    /// checked here, so that a changed stage fails at once and not at an index later on. The caller
    /// has to dispose the run.
    /// </summary>
    static BattleRun StartTrain(out List<ObjectiveWagonTarget> wagons, int stage = 0, int count = 4)
    {
        var run = new BattleRun(scene: $"LevelInterception_{stage}");
        run.Run(0.5f);
        wagons = run.World.Scenes.FindAll<ObjectiveWagonTarget>();
        Assert.Equal(count, wagons.Count);
        return run;
    }

    static bool IsLoose(ObjectiveWagonTarget wagon) => wagon.Object.Get<TrainBreakOff>()!.IsLoose;

    /// <summary>
    /// The damage is a percentage of the full health: 200 destroys any target that can be hurt,
    /// however strong it is.
    /// </summary>
    static void Hit(BaseEnemy target, int percent) => target.TakeDamage(new DamageInfo(0, percent, WMGunType.Neutral));
}
