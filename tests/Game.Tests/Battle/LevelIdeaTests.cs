/*
 * Loads single levels and checks the one event that each is built around: cover, rolling
 * snowballs, rising gas or blowing bushes. The tests clear away what would blur the result, place
 * the squad or the hazard by hand, and let the battle run until the event shows.
 */
namespace Drellix.Game.Tests.Battle;

/// <summary>What a single level is about. Where that fails, the level still looks right.</summary>
public sealed class LevelIdeaTests
{
    /// <summary>Rocks stand between the guns in the corners of a redoubt and the ring in its middle.</summary>
    [Theory, InlineData(37), InlineData(67)]
    public void No_gun_of_a_redoubt_reaches_its_ring(float middle)
    {
        using var run = new BattleRun(scene: "Level_49");
        run.HoldFire();
        // Only enemies that can walk are removed, so the fixed guns are left to do the harm. The
        // loop goes over a copy because destroying changes who is alive.
        foreach (var enemy in run.Level.AliveEnemies.ToArray())
            if (enemy.Get<PathAgent>() is not null) enemy.Object.Destroy();
        var combat = run.Squad.Get<PlayerCombat>()!;
        run.Squad.Transform.Position = new Vector3(10, middle, 0);
        run.Run(13);
        Assert.Equal(0, combat.TotalDamage);
        run.Squad.Transform.Position = new Vector3(10, middle + 4, 0);
        // Four units further up the guns do hit, which proves that they were firing and that the
        // quiet before was due to the cover.
        run.RunUntil(() => combat.TotalDamage > 0, 13);
    }

    /// <summary>A ball breaks at the first rock that it meets.</summary>
    [Fact]
    public void Snowballs_roll_down_the_whole_of_their_runs()
    {
        using var run = new BattleRun(scene: "Level_53");
        (int X, int End)[] runs = [(5, 28), (13, 60), (7, 60), (5, 100), (15, 100)];
        // Balls reach their ends at different times, so finished runs are gathered over many
        // checks. For (5, 28) a ball counts with X between 4.5 and 5.5 and Y between 28 and 30.
        var done = new HashSet<(int X, int End)>();
        run.RunUntil(() =>
        {
            foreach (var ball in run.World.Scenes.FindAll<SnowBall>().Select(static ball => ball.Transform.Position))
                done.UnionWith(runs.Where(each => MathF.Abs(ball.X - each.X) < 0.5f && ball.Y > each.End && ball.Y < each.End + 2));
            return done.Count == runs.Length;
        }, 14);
    }

    [Fact]
    public void Gas_that_rises_leaves_no_clean_air_close_behind_it()
    {
        using var run = new BattleRun(scene: "Level_67");
        // Without enemies, only the gas is left to hurt the squad.
        foreach (var enemy in run.Level.AliveEnemies.ToArray()) enemy.Object.Destroy();
        var squad = run.Squad.Transform.Position;
        run.World.Scenes.FindFirst<Pursuit>()!.Transform.Position = new Vector3(0, squad.Y + 20, 0);
        run.RunUntil(() => run.Squad.Get<PlayerCombat>()!.TotalDamage > 0, 10);
    }

    [Fact]
    public void Dry_bushes_blow_across_the_road_as_the_squad_comes()
    {
        using var run = new BattleRun(scene: "Windy",
            content: BattleRun.ContentWith("""<Scene name="Windy" is="BattleField"><Object is="TumbleweedWind" at="19 40"/></Scene>"""));
        run.Run(3);
        Assert.Null(run.World.Scenes.FindFirst<TumbleWeed>());
        run.Squad.Transform.Position = new Vector3(4, 24, 0);
        // The wind stands at X 19, so a bush below 8 has crossed most of the road.
        run.RunUntil(() => run.World.Scenes.FindAll<TumbleWeed>().Exists(static bush => bush.Transform.Position.X < 8), 8);
    }
}
