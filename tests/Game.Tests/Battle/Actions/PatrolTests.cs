/*
 * Follows a marching patrol through its states: in step while undisturbed, and broken up once a
 * man is hit or the squad is seen. The tests share one content index with an added template, but
 * each has its own battle. March places the formation and announces its men, and AssertInStep then
 * measures the gaps between them.
 */
namespace Drellix.Game.Tests.Battle.Actions;

/// <summary>Units that march in formation, and those that wait for their moment.</summary>
public sealed class PatrolTests
{
    /// <summary>
    /// Lazy, so that the game's content is read and joined with the template once for the three
    /// tests.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(() => BattleRun.ContentWith("""<Template name="TestPatrol" is="Patrol" march="0 -10"/>"""));

    [Fact]
    public void A_patrol_marches_to_and_fro_in_step()
    {
        using var run = new BattleRun(content: _content.Value);
        var men = March(run, 60);
        run.Run(4);
        float first = men[0].Transform.Position.Y;
        // The march goes down from 60, so a patrol that stood still would be above this range.
        Assert.InRange(first, 50, 57);
        Assert.All(men, static man => Assert.True(man.EnemyState.IsPatrol));
        AssertInStep(men);
        run.Run(8);
        AssertInStep(men);
        // Y falls on the way out, so rising a unit above the earlier place shows that the patrol
        // has turned.
        run.RunUntil(() => men[0].Transform.Position.Y > first + 1, 10);
    }

    [Fact]
    public void Hitting_one_of_a_patrol_brings_all_of_them()
    {
        using var run = new BattleRun(content: _content.Value);
        var men = March(run, 60);
        run.Run(1);
        men[5].TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        run.Run(0.1f);
        Assert.All(men, static man => Assert.False(man.EnemyState.IsPatrol));
    }

    [Fact]
    public void A_patrol_that_sees_the_squad_breaks_up()
    {
        using var run = new BattleRun(content: _content.Value);
        // It begins at 26 instead of 60 and nobody is hit, so only the march towards the squad can
        // end the patrol.
        var men = March(run, 26);
        run.RunUntil(() => men.TrueForAll(static man => !man.EnemyState.IsPatrol), 8);
    }

    static List<BaseEnemy> March(BattleRun run, float from)
    {
        var patrol = run.World.Content.Make("TestPatrol", run.Level.Transform)!;
        patrol.Transform.Position = new Vector3(10, from, 0);
        var men = patrol.GetAllBelow<BaseEnemy>();
        // Making the template does not announce its men, so the signal is fired for each, as
        // BattleRun.Put does for a single unit.
        foreach (var man in men) run.Signals.Fire(new EnemySpawnSignal { enemy = man });
        run.Run(0.3f);
        return men;
    }

    /// <summary>Two and two beside each other, row behind row.</summary>
    static void AssertInStep(List<BaseEnemy> men)
    {
        // Neighbours in the list are a pair, 0 with 1 and 2 with 3, so the number of men must be
        // even.
        for (int i = 0; i < men.Count; i += 2)
        {
            var way = men[i].Transform.Position - men[i + 1].Transform.Position;
            Assert.InRange(MathF.Abs(way.X), 1.2f, 2);
            Assert.InRange(MathF.Abs(way.Y), 0, 0.5f);
        }
        // Men 0 and 4 are two rows apart, which makes 1.3 to 1.9 units from row to row.
        Assert.InRange(MathF.Abs(men[0].Transform.Position.Y - men[4].Transform.Position.Y), 2.6f, 3.8f);
    }
}
