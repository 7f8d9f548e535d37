namespace Drellix.Engine.Paths;

/// <summary>The path grid in use and the agents that walk on it. A scene may have no grid; agents then go straight.</summary>
public sealed class PathFinder
{
    readonly List<PathGrid> _grids = [];
    readonly List<PathAgent> _agents = [];
    readonly Neighbours _neighbours = new();
    int _agentsSoFar;

    internal PathFinder(World world) => world.Loop.During(StepPhase.PathAgents, Step);

    /// <summary>Called after each look at a whole grid.</summary>
    public event Action? Scanned;

    /// <summary>The newest grid that is on.</summary>
    public PathGrid? Grid => _grids.Count > 0 ? _grids[^1] : null;

    public bool IsScanning => Grid is { IsScanning: true };

    /// <summary>Checks the nodes inside a box against the colliders again, in the next step; nothing without a grid.</summary>
    public void Update(Bounds box) => Grid?.Update(box);

    /// <summary>The node nearest to a point; none without a grid or without such a node.</summary>
    /// <param name="walkable">False to look for obstacles.</param>
    public PathNode? Nearest(Vector3 point, bool walkable = true) => Grid?.Nearest(point, walkable);

    /// <summary>A point itself, or the nearest place that can be reached from another one; none without a grid.</summary>
    public Vector3? NearestReachable(Vector3 point, Vector3 from) => Grid?.NearestReachable(point, from);

    internal void Add(PathGrid grid) => _grids.Add(grid);

    internal void Remove(PathGrid grid) => _grids.Remove(grid);

    /// <returns>How many joined before.</returns>
    internal int Add(PathAgent agent)
    {
        _agents.Add(agent);
        return _agentsSoFar++;
    }

    internal void Remove(PathAgent agent) => _agents.Remove(agent);

    internal void TellScanned()
    {
        if (Scanned is { } scanned) Guard.Run(scanned);
    }

    void Step()
    {
        for (int i = 0; i < _grids.Count; i++) _grids[i].Step();
        _neighbours.Gather(_agents);
        foreach (var agent in _agents) agent.Advance(_neighbours);
    }
}
