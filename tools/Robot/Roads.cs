using Drellix.Engine.Paths;

namespace Drellix.Robot;

/// <summary>Looks whether the squad can drive from where it lands to the end of a level, once all that can be shot away is gone.</summary>
sealed class Roads
{
    public const string Name = "Roads";

    /// <summary>World units from the end to where the squad comes.</summary>
    const float Reach = 4;

    /// <summary>Until the map knows what is gone, and until a bridge has come.</summary>
    const int ShortWait = 30, LongWait = 300;

    static readonly (int X, int Y)[] _around = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly World _world;
    readonly PathAgent _scout;
    readonly Vector2 _start;

    Roads(World world)
    {
        _world = world;
        _scout = new SceneObject("Road", LevelManager.Instance.Transform) { Layer = Layers.Inert }.Add<PathAgent>();
        _scout.MovesObject = _scout.TurnsObject = _scout.CanMove = false;
        _start = world.Scenes.FindFirst<DrellixPlayer>()!.Transform.Position.Flat();
    }

    /// <returns>The last place of a road that ends too early; none for one that does not.</returns>
    public static Vector2? FindEnd(int level, SquadVehicle[] squad, Sortie sortie)
    {
        using var world = Battle.Make($"Level_{level}", squad, sortie.Seed, sortie, level);
        Component? end = world.Scenes.FindFirst<LevelGate>();
        if ((end ?? world.Scenes.FindFirst<TriggerEndLevel>()) is not { } goal) return null;
        var (roads, place) = (new Roads(world), goal.Transform.Position.Flat());
        roads.Remove<ADestroyableConstruct>();
        roads.Remove<NonTargetDestroyableObject>();
        world.Loop.Frames(ShortWait);
        if (roads.Follow(place) is null) return null;
        // Some bridges come when the squad drives over their switch.
        foreach (var trigger in world.Scenes.FindAll<OneTimeTrigger>()) trigger.OnTrigger();
        world.Loop.Frames(LongWait);
        return roads.Follow(place);
    }

    void Remove<T>() where T : Component
    {
        foreach (var thing in _world.Scenes.FindAll<T>())
        {
            var ground = thing.Object.GetAllBelow<Collider>().Select(static collider => collider.Bounds).ToArray();
            thing.Object.Hide();
            foreach (var area in ground) _world.Paths.Update(area);
        }
    }

    /// <returns>The farthest place, if the goal is out of reach.</returns>
    Vector2? Follow(Vector2 goal)
    {
        var farthest = _start;
        var (seen, next) = (new HashSet<(int, int)>(), new Queue<(int X, int Y)>([((int)_start.X, (int)_start.Y)]));
        while (next.TryDequeue(out var cell))
        {
            var here = new Vector2(cell.X, cell.Y);
            if (Vector2.Distance(here, goal) < Reach) return null;
            if (here.Y > farthest.Y) farthest = here;
            foreach (var (x, y) in _around)
            {
                var beside = (X: cell.X + x, Y: cell.Y + y);
                if (_scout.IsFree(new Vector3(beside.X, beside.Y, 0)) && seen.Add(beside)) next.Enqueue(beside);
            }
        }
        return farthest;
    }
}
