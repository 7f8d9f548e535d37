using Drellix.Engine.Paths;

namespace Drellix.Robot;

/// <summary>Knows the way round obstacles. It walks nowhere itself.</summary>
sealed class Scout
{
    readonly PathAgent _agent;
    readonly Transform _squad;

    public Scout(World world, Transform squad)
    {
        _squad = squad;
        var body = new SceneObject("Scout", LevelManager.Instance.Transform) { Layer = Layers.Inert };
        _agent = body.Add<PathAgent>();
        _agent.MovesObject = _agent.TurnsObject = false;
        _agent.MaxSpeed = 5;
    }

    /// <returns>Of length 1, or none at the goal.</returns>
    public Vector2 WayTo(Vector3 goal)
    {
        _agent.Transform.Position = _squad.Position;
        _agent.GoTo(goal);
        return _agent.Velocity.Flat().Normal();
    }
}
