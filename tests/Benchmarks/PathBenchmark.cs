/*
 * Weighs a world step with path agents against the same step without them. Chase builds a walled
 * field and returns a closure that advances its own world by one step. Run hands two such closures
 * to Stopwatches.Compare, which calls them in turn, so the figures come back in the order of the
 * arguments.
 */
namespace Drellix.Benchmarks;

/// <summary>150 units on their way round walls to a player who keeps moving, beside the same units without a way to find.</summary>
static class PathBenchmark
{
    public static void Run()
    {
        var figures = Stopwatches.Compare(200, 1000, Chase(hasAgents: true), Chase(hasAgents: false));
        Console.WriteLine($"Finding the way: {Crowd.Units} agents round walls to a moving player");
        Console.WriteLine($"  whole step      {figures[0].Milliseconds,7:0.000} ms  {figures[0].Bytes,9:0} bytes");
        Console.WriteLine($"  units only      {figures[1].Milliseconds,7:0.000} ms  {figures[1].Bytes,9:0} bytes   (the same bodies, walking to and fro)");
    }

    static Action Chase(bool hasAgents)
    {
        var world = new Engine.Scenes.World();
        world.Scenes.Open("Chase");
        // Walls across the field, each with a gap on the other side than the last.
        for (int i = 0; i < 20; i++)
            Crowd.Place("Wall", new Vector2(i % 2 == 0 ? 7 : 13, i * 8 + 4), Layers.Obstacle, new BoxCollider { Size = new Vector2(14, 1) });
        Crowd.Place("Grid", default, Layers.Default, new PathGrid());
        // The fixed seed gives both worlds the same starting places.
        var random = new Random(5);
        var units = new SceneObject[Crowd.Units];
        for (int i = 0; i < units.Length; i++)
        {
            // Starts clear of the walls: row 0 gives y from 6 to 10, between the walls centred on
            // 4 and 12.
            var place = new Vector2(1 + random.NextSingle() * 18, random.Next(20) * 8 + 6 + random.NextSingle() * 4);
            units[i] = Crowd.Place("Unit", place, Layers.Enemy, new Engine.Physics.Body(), new CircleCollider { Radius = Crowd.UnitRadius });
            if (hasAgents) units[i].Add(new PathAgent { MaxSpeed = 3 });
        }
        // OfType drops the nulls, so without agents the array is empty and the loop over it does
        // nothing.
        var agents = units.Select(unit => unit.Get<PathAgent>()).OfType<PathAgent>().ToArray();
        return () =>
        {
            float time = world.Time.Step * GameTime.StepLength;
            // Stays within x 2 to 18 and y 10 to 150.
            var player = new Vector3(10 + 8 * MathF.Sin(time), 80 + 70 * MathF.Sin(time * 0.05f), 0);
            foreach (var agent in agents) agent.Destination = player;
            if (!hasAgents)
                foreach (var unit in units) unit.Transform.Position += new Vector3(world.Time.Step % 100 < 50 ? 0.06f : -0.06f, 0, 0);
            world.Loop.Steps(1);
        };
    }
}
