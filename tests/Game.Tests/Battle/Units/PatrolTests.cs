/*
 * Checks that patrols and columns keep their formation until they are hit or see the squad, and
 * how ambushers and watchful tanks behave around that moment. Each test starts its own BattleRun,
 * most of them on the shared _content, and places the group by moving the parent object. March
 * prepares a patrol, and AssertInStep checks its rows by the order of the men in the list.
 */
namespace Drellix.Game.Tests.Battle.Units;

/// <summary>Units that march in formation, and those that wait for their moment.</summary>
public sealed class PatrolTests
{
    /// <summary>
    /// Built once, on first use, and shared by the tests here, so none of them may change it. The
    /// ways are given as steps from the group's own place: a patrol put at 60 marches down to 50.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(() => BattleRun.ContentWith("""
        <Template name="TestPatrol" is="Patrol" march="0 -10"/> <Template name="TestColumn" is="MarchingColumn" way="0 0, 0 -20, 0 -40"/>
        <Template name="TestAmbush" is="Ambush" unit="Rifleman" way="0 0, 0 -10"/>
        """));

    [Fact]
    public void A_patrol_marches_to_and_fro_in_step()
    {
        using var run = new BattleRun(content: _content.Value);
        var men = March(run, 60);
        run.Run(4);
        float first = men[0].Transform.Position.Y;
        Assert.InRange(first, 50, 57);
        Assert.All(men, static man => Assert.True(man.EnemyState.IsPatrol));
        AssertInStep(men);
        run.Run(8);
        AssertInStep(men);
        // Climbing again by more than 1 shows that the patrol has turned round at the end of its
        // way.
        run.RunUntil(() => men[0].Transform.Position.Y > first + 1, 10);
    }

    [Fact]
    public void Hitting_one_of_a_patrol_brings_all_of_them()
    {
        using var run = new BattleRun(content: _content.Value);
        var men = March(run, 60);
        run.Run(1);
        // A single point of damage to one man has to break up the formation of all within a tenth
        // of a second.
        men[5].TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        run.Run(0.1f);
        Assert.All(men, static man => Assert.False(man.EnemyState.IsPatrol));
    }

    [Fact]
    public void A_patrol_that_sees_the_squad_breaks_up()
    {
        using var run = new BattleRun(content: _content.Value);
        var men = March(run, 26);
        run.RunUntil(() => men.TrueForAll(static man => !man.EnemyState.IsPatrol), 8);
    }

    [Fact]
    public void A_column_keeps_in_line_until_it_sees_the_squad()
    {
        using var run = new BattleRun(content: _content.Value);
        var column = run.World.Content.Make("TestColumn", run.Level.Transform)!;
        column.Transform.Position = new Vector3(10, 60, 0);
        var men = column.GetAllBelow<BaseEnemy>();
        run.Run(0.1f);
        column.GetBelow<MultipleObjectsBezierMove>()!.StartMove();
        run.Run(4);
        // The column walks downwards with the first man in front, so each following man must stand
        // 1.2 to 2 units higher than the one before him.
        for (int i = 1; i < men.Count; i++) Assert.InRange(men[i].Transform.Position.Y - men[i - 1].Transform.Position.Y, 1.2f, 2);
        Assert.All(men, static man => Assert.True(man.EnemyState.IsPatrol));
        run.RunUntil(() => men.TrueForAll(static man => !man.EnemyState.IsPatrol), 16);
        // The leader must have broken off while still more than 5 units above the squad, not when
        // he runs into it.
        Assert.True(men[0].Transform.Position.Y > run.Squad.Transform.Position.Y + 5);
    }

    [Fact]
    public void No_mark_shows_above_a_soldier_who_was_killed_in_hiding()
    {
        using var run = new BattleRun(content: _content.Value);
        var ambush = run.World.Content.Make("TestAmbush", run.Level.Transform)!;
        ambush.Transform.Position = new Vector3(10, 26, 0);
        run.Run(0.3f);
        var soldier = ambush.GetBelow<BaseEnemy>()!;
        soldier.KnockOut();
        run.Run(0.1f);
        // The mark is looked up by its path below the soldier and must stay off although his
        // hiding ended with his death.
        Assert.False(soldier.Transform.Find("Brain/Alert")!.Object.IsActive);
    }

    /// <summary>Its own script would only fight where it stands.</summary>
    [Fact]
    public void A_watchful_tank_hesitates_and_then_comes_into_range()
    {
        using var run = new BattleRun(content: _content.Value);
        run.HoldFire();
        var tank = run.Put("WatchfulTank", 10, run.Squad.Transform.Position.Y + 17);
        run.Run(1);
        Assert.False(tank.EnemyState.IsAggro);
        run.RunUntil(() => tank.EnemyState.IsAggro, 3);
        run.RunUntil(() => Vector3.Distance(tank.Transform.Position, run.Squad.Transform.Position) < tank.GetEnemyRecord().AttackRange, 5);
    }

    [Fact]
    public void A_watchful_tank_knows_the_squad_again_after_its_sleep()
    {
        using var run = new BattleRun();
        run.HoldFire();
        var near = run.Squad.Transform.Position + new Vector3(0, 17, 0);
        var tank = run.Put("WatchfulTank", near.X, near.Y);
        run.RunUntil(() => tank.EnemyState.IsAggro, 3);
        // Moved 60 units further away the tank goes to sleep: its object turns inactive. Brought
        // back to the same spot, it has to wake up.
        tank.Transform.Position = near + new Vector3(0, 60, 0);
        run.RunUntil(() => !tank.Object.IsActive, 3);
        tank.Transform.Position = near;
        run.RunUntil(() => tank.Object.IsActive, 3);
        // A tenth of a second is far less than the hesitation of a fresh tank, which is still calm
        // after a whole second. So it must have kept its knowledge of the squad.
        run.Run(0.1f);
        Assert.True(tank.EnemyState.IsAggro);
    }

    static List<BaseEnemy> March(BattleRun run, float from)
    {
        var patrol = run.World.Content.Make("TestPatrol", run.Level.Transform)!;
        patrol.Transform.Position = new Vector3(10, from, 0);
        var men = patrol.GetAllBelow<BaseEnemy>();
        // These men come from Content.Make and not from BattleRun.Put, so the signal that they
        // have spawned is fired here for each of them. The short run after it lets them fall into
        // step before a test measures anything.
        foreach (var man in men) run.Signals.Fire(new EnemySpawnSignal { enemy = man });
        run.Run(0.3f);
        return men;
    }

    /// <summary>Two and two beside each other, row behind row.</summary>
    static void AssertInStep(List<BaseEnemy> men)
    {
        // Takes the men in pairs by their place in the list: 0 with 1, 2 with 3. An odd number of
        // men would run past its end, and the last check needs at least five.
        for (int i = 0; i < men.Count; i += 2)
        {
            var way = men[i].Transform.Position - men[i + 1].Transform.Position;
            Assert.InRange(MathF.Abs(way.X), 1.2f, 2);
            Assert.InRange(MathF.Abs(way.Y), 0, 0.5f);
        }
        // Men 0 and 4 are two rows apart, so one row takes 1.3 to 1.9 units.
        Assert.InRange(MathF.Abs(men[0].Transform.Position.Y - men[4].Transform.Position.Y), 2.6f, 3.8f);
    }
}
