/*
 * Checks the path grid and its agents in a running physics world. Draw turns rows of text into
 * walls and a grid, and Agent puts a round body on it. The tests then step the loop and look at
 * where the agents are. A collider that comes or goes after the grid was scanned must be told to
 * World.Paths through Update.
 */
using Drellix.Engine.Tests.Physics;

namespace Drellix.Engine.Tests.Paths;

public class PathTests : PhysicsTest
{
    /// <summary>A map of nodes: walls, an agent's start and its goal. The last row is the lowest.</summary>
    (PathGrid Grid, Vector3 Start, Vector3 Goal) Draw(params string[] rows)
    {
        var (start, goal) = (default(Vector3), default(Vector3));
        for (int y = 0; y < rows.Length; y++)
        {
            for (int x = 0; x < rows[0].Length; x++)
            {
                // A node is one unit wide with its middle at the half. Rows are read from the top,
                // so the last one has y = 0.5.
                var middle = new Vector3(x + 0.5f, rows.Length - y - 0.5f, 0);
                if (rows[y][x] == '#') Make("wall", middle.X, middle.Y, Layers.Obstacle, Box(1, 1));
                else if (rows[y][x] == 'a') start = middle;
                else if (rows[y][x] == 'g') goal = middle;
            }
        }
        // The grid comes after the walls, since it has to find their colliders when it scans.
        var grid = Make("grid", 0, 0, Layers.Default, new PathGrid { Size = new Vector2(rows[0].Length, rows.Length) }).Get<PathGrid>()!;
        World.Loop.Steps(1);
        return (grid, start, goal);
    }

    /// <summary>
    /// A radius of 0.45 lets an agent through a gap one node wide.
    /// </summary>
    static PathAgent Agent(Vector3 at, float speed = 5) =>
        Make("unit", at.X, at.Y, Layers.Enemy, new Body(), Circle(0.45f), new PathAgent { MaxSpeed = speed }).Get<PathAgent>()!;

    [Fact]
    public void An_agent_goes_round_walls_and_through_a_gate_once_it_is_gone()
    {
        var (_, start, goal) = Draw(
            "..........",
            ".#######..",
            ".#.....#..",
            ".#..a..#.g",
            ".#.....#..",
            ".####.##..",
            "..........");
        var gate = Make("gate", 5.5f, 1.5f, Layers.Construct, Box(1, 1));
        // The grid was scanned before the gate was made and would still take the gap for open.
        World.Paths.Update(gate.Get<BoxCollider>()!.Bounds);
        var agent = Agent(start);
        agent.GoTo(goal);
        World.Loop.Steps(300);
        // Locked in, it waits where it is nearest to the goal.
        Assert.Equal(6.5f, agent.Transform.Position.X, 0.6f);

        // The bounds are read before the gate is destroyed, because Update needs the area it used
        // to cover.
        var box = gate.Get<BoxCollider>()!.Bounds;
        gate.Destroy();
        World.Paths.Update(box);
        int steps = 0;
        // The limit of 500 makes a stuck agent fail the check below instead of running forever.
        // Straight through the wall would take only about 30 steps, so the lower bound of 60 rules
        // that out.
        while (Vector3.Distance(agent.Transform.Position, goal) > 0.05f && steps < 500)
        {
            World.Loop.Steps(1);
            steps++;
        }
        // About 10 units of way at 0.1 a step.
        Assert.InRange(steps, 60, 130);
        World.Loop.Steps(5);
        Assert.Equal(default, agent.Velocity);
    }

    [Fact]
    public void Agents_that_stand_in_each_other_part_on_their_way()
    {
        var (_, start, goal) = Draw("..........", "a........g", "..........");
        var one = Agent(start);
        var other = Agent(start + new Vector3(0, 0.2f, 0));
        one.GoTo(goal);
        other.GoTo(goal);
        World.Loop.Steps(50);
        // They start 0.2 apart, and two radii make 0.9, so above 0.7 they hardly overlap any more.
        // After 50 steps of 0.1 they are still on their way.
        Assert.True(Vector3.Distance(one.Transform.Position, other.Transform.Position) > 0.7f);
    }

    [Fact]
    public void An_agent_that_moves_nothing_leads_a_body_and_obeys_its_switches()
    {
        var (_, start, goal) = Draw("a........g");
        var agent = Agent(start);
        (agent.MovesObject, agent.TurnsObject) = (false, false);
        agent.Destination = goal;
        World.Loop.Steps(30);
        Assert.Equal(start, agent.Transform.Position);
        // The agent stays one step ahead of an object that doesn't follow it, rather than drifting
        // off by 30 steps.
        Assert.Equal(start.X + 0.1f, agent.Position.X, 1e-3f);
        Assert.Equal(5, agent.Velocity.X, 1e-2f);

        agent.CanMove = false;
        World.Loop.Steps(1);
        // Switched off, it falls back to the object's own place.
        Assert.Equal((start, default), (agent.Position, agent.Velocity));

        // Steered by hand: set down each step, it knows the way from there at once.
        for (int i = 0; i < 20; i++)
        {
            var next = agent.Transform.Position + new Vector3(0.1f, 0, 0);
            agent.Transform.Position = next;
            // CanMove is still off here, and yet Velocity reads 5 after each step in which the
            // agent is set down anew.
            agent.Teleport(next);
            Assert.Equal(next, agent.Position);
            World.Loop.Steps(1);
            Assert.Equal(5, agent.Velocity.X, 1e-2f);
        }
        agent.IsStopped = true;
        World.Loop.Steps(1);
        Assert.Equal(default, agent.Velocity);
    }

    [Fact]
    public void Nearest_nodes_are_free_or_blocked_as_asked()
    {
        // Without a grid there is no node to give.
        Assert.Null(World.Paths.Nearest(default));
        var (grid, _, _) = Draw(
            "......",
            ".##...",
            ".##...",
            "......");
        int scans = 0;
        // Added after Draw, so only the scan asked for below is counted.
        World.Paths.Scanned += () => scans++;
        grid.Scan();
        // Scan only starts the work; the steps that follow finish it.
        Assert.True(World.Paths.IsScanning);
        World.Loop.Steps(2);
        Assert.Equal((1, false), (scans, World.Paths.IsScanning));

        (Vector3 Point, bool Walkable, Vector3 Middle, Vector3 Closest)[] cases =
        [
            (new(4.2f, 2.1f, 0), true, new(4.5f, 2.5f, 0), new(4.2f, 2.1f, 0)),
            (new(1.2f, 2.4f, 0), true, new(0.5f, 2.5f, 0), new(1, 2.4f, 0)),
            (new(4.2f, 2.4f, 0), false, new(2.5f, 2.5f, 0), new(3, 2.4f, 0)),
            (new(-9, 9, 0), true, new(0.5f, 3.5f, 0), new(0, 4, 0)),
        ];
        // The walls cover 1 to 3 both ways. A free point is its own closest point. From 1.2, 2.4
        // inside the wall, the nearest free node is centred at 0.5, 2.5 and is touched at its
        // edge, 1, 2.4. With walkable false the search is for blocked nodes, and a point outside
        // the grid gets the corner.
        foreach (var (point, walkable, middle, closest) in cases)
            Assert.Equal(new PathNode(middle, closest), World.Paths.Nearest(point, walkable));
    }

    [Fact]
    public void A_crowd_finds_its_way_to_a_moving_goal_and_allocates_nothing()
    {
        // Every eighth row is a wall with a gap of four nodes, by turns on the right and on the
        // left, so the way down is a zigzag.
        var rows = Enumerable.Range(0, 40)
            .Select(y => y % 8 == 4 ? (y % 16 == 4 ? "################...." : "....################") : "....................").ToArray();
        Draw(rows);
        var agents = Enumerable.Range(0, 60).Select(i => Agent(new Vector3(2 + i % 15, 33 + i / 15, 0), 6)).ToArray();
        var random = new Random(2);
        void Chase(int steps)
        {
            for (int i = 0; i < steps; i++)
            {
                // The goal swings between x = 2 and 18 and depends on the world's step count, so
                // it goes on smoothly from one Chase to the next.
                var player = new Vector3(10 + 8 * MathF.Sin(World.Time.Step * 0.01f), 7, 0);
                foreach (var agent in agents) agent.Destination = player;
                World.Loop.Steps(1);
            }
        }

        Chase(800);
        // The goal's hall lies between the walls at y = 3.5 and 11.5. 800 steps at speed 6 allow
        // 96 units of way, enough for the zigzag.
        Assert.All(agents, agent => Assert.InRange(agent.Transform.Position.Y, 3, 12));
        // More steps to warm up, so that lists have grown before garbage is counted.
        Chase(200);
        Garbage.ExpectNone(() => Chase(200));
    }
}
