/*
 * Checks that the path grid keeps up with obstacles and that a walker finds its target. The
 * "Battle" scene has a grid with one movable and one fixed wall; "Bare" has no grid until the test
 * adds one. Tests change an object, call Wait so that the next check can notice it, and then ask
 * IsFree about single nodes.
 */
namespace Drellix.Game.Tests.App.Field;

public sealed class PathFindingTests : IDisposable
{
    static readonly Vector3 _wall = new(5.5f, 5.5f, 0), _away = new(15.5f, 5.5f, 0);

    readonly GameRun _game = new("""
        <Scene name="Battle">
          <PathGrid size="20 20"/>
          <Object name="Moving" layer="Construct" at="5.5 5.5"><BoxCollider size="3 1"/> <Dynamic2DGridOstacle/></Object>
          <Object name="Fixed" layer="Obstacle" at="5.5 12.5"><BoxCollider size="3 1"/> <GridAPathModifier/></Object>
        </Scene>
        <Scene name="Bare">
          <Object name="Walker" at="0 -70"><PathAgent maxSpeed="5"/> <AStarFinding target="#Goal"/></Object>
          <Object name="Goal" at="0 -60"/>
        </Scene>
        """);

    public void Dispose() => _game.Dispose();

    Transform Find(string name) => _game.World.Scenes.Active.Root.Transform.FindDeep(name)!;

    /// <summary>
    /// A blocked node makes Nearest answer with another one. The comparison is exact, so the place
    /// must be the centre of a node, such as 5.5.
    /// </summary>
    bool IsFree(Vector3 place) => _game.World.Paths.Nearest(place)!.Value.Position == place;

    /// <summary>Long enough for the next check and the step after it.</summary>
    void Wait() => _game.World.Loop.Frames(15);

    [Fact]
    public void The_grid_follows_an_obstacle()
    {
        _game.Open("Battle");
        var moving = Find("Moving");
        Wait();
        Assert.Equal((false, true), (IsFree(_wall), IsFree(_away)));

        moving.Position = _away;
        Wait();
        Assert.Equal((true, false), (IsFree(_wall), IsFree(_away)));

        // The wall is 3 x 1, so lying flat it covers y from 5 to 6 and leaves this node at 6.5
        // free. Upright it covers y from 4 to 7.
        var end = _away + new Vector3(0, 1, 0);
        Assert.True(IsFree(end));
        moving.Rotation = Rotations.FromEuler(0, 0, 90);
        Wait();
        Assert.False(IsFree(end));

        moving.Object.Get<Collider>()!.Enabled = false;
        Wait();
        Assert.True(IsFree(_away));
        moving.Object.Get<Collider>()!.Enabled = true;
        Wait();
        Assert.False(IsFree(_away));
        moving.Object.Destroy();
        Wait();
        Assert.True(IsFree(_away));
    }

    [Fact]
    public void Small_moves_are_left_alone_and_a_lost_collider_ends_the_checks()
    {
        _game.Open("Battle");
        var moving = Find("Moving");
        Wait();
        // The next node would be blocked, had the grid looked.
        moving.Position += new Vector3(0.9f, 0, 0);
        Wait();
        // The wall now reaches to x = 5.5 + 0.9 + 1.5 = 7.9, over this node at 7.5, but a move of
        // 0.9 is too small for the grid to be updated.
        Assert.True(IsFree(_wall + new Vector3(2, 0, 0)));

        var obstacle = moving.Object.Get<Dynamic2DGridOstacle>()!;
        moving.Object.Get<Collider>()!.Destroy();
        Wait();
        // Without its collider the obstacle reports the loss and switches itself off, which ends
        // its checks.
        Assert.False(obstacle.Enabled);
        Assert.Contains("lost its collider", _game.Errors);
    }

    [Fact]
    public void A_destroyed_wall_opens_the_way()
    {
        _game.Open("Battle");
        var wall = Find("Fixed");
        var place = wall.Position;
        Wait();
        Assert.False(IsFree(place));
        wall.Object.Destroy();
        Wait();
        Assert.True(IsFree(place));
    }

    [Fact]
    public void A_walker_follows_its_target_until_told_otherwise()
    {
        _game.Open("Bare");
        var (walker, goal) = (Find("Walker"), Find("Goal"));
        var finding = walker.Object.Get<AStarFinding>()!;
        finding.AddGraph();
        Wait();
        // The new graph reaches at least over these two far corners, and so over the walker at y =
        // -70.
        Assert.True(IsFree(new(-9.5f, -79.5f, 0)) && IsFree(new(9.5f, 79.5f, 0)));
        // The goal is 10 away and the speed is 5, so the walk takes 2 seconds, or 120 frames.
        _game.World.Loop.Frames(120);
        Assert.True(goal.Position.Approximately(walker.Position));

        finding.ToggleStop();
        goal.Position = new(5, -60, 0);
        Wait();
        Assert.Equal(0, walker.Position.X, 1e-3f);
        finding.ToggleStop();
        finding.ToggleUpdate();
        Wait();
        Assert.Equal(0, walker.Position.X, 1e-3f);
        // The second ToggleStop lets the agent go again, while ToggleUpdate keeps it from moving
        // the object: it has its full speed of 5 towards the goal, yet the position stays.
        Assert.Equal(5, walker.Object.Get<PathAgent>()!.Velocity.X, 1e-2f);
    }
}
