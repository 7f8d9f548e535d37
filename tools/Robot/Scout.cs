using Drellix.Engine.Paths;

namespace Drellix.Robot;

/// <summary>Knows the way round obstacles. It walks nowhere itself.</summary>
sealed class Scout
{
    /// <summary>World units.</summary>
    const float MineRoom = 0.9f;

    readonly PathAgent _agent;
    readonly Transform _squad;

    public Scout(World world, Transform squad)
    {
        _squad = squad;
        var body = new SceneObject("Scout", LevelManager.Instance.Transform) { Layer = Layers.Inert };
        _agent = body.Add<PathAgent>();
        _agent.MovesObject = _agent.TurnsObject = false;
        _agent.MaxSpeed = 5;
        foreach (var mine in world.Scenes.FindAll<Mine>(withInactive: true)) Avoid(world, mine);
    }

    /// <summary>Mines lie on free ground, but nobody who sees them plans to drive there.</summary>
    static void Avoid(World world, Mine mine)
    {
        var mark = new SceneObject("Mark", mine.Transform) { Layer = Layers.PathBlock };
        mark.Transform.LocalPosition = default;
        var area = mark.Add<CircleCollider>();
        area.Trigger = true;
        area.Radius = MineRoom;
        world.Paths.Update(area.Bounds);
    }

    /// <returns>Of length 1, or none at the goal.</returns>
    public Vector2 WayTo(Vector3 goal)
    {
        _agent.Transform.Position = _squad.Position;
        _agent.GoTo(goal);
        return _agent.Velocity.Flat().Normal();
    }
}
