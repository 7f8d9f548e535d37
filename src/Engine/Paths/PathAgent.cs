namespace Drellix.Engine.Paths;

/// <summary>
/// Walks to a destination round all obstacles. Each step it works out where its object should go next; it moves and turns
/// the object itself unless told to leave that to others, who then read <see cref="Position"/> and <see cref="Velocity"/>.
/// </summary>
[Partner]
public sealed class PathAgent : Component
{
    /// <summary>A destination or a changed grid is heeded after so many steps at the latest.</summary>
    const int StepsBetweenPlans = 10;

    /// <summary>How far ahead a corner is looked for, in nodes.</summary>
    const int LongestView = 24;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 360;

    [Setting("Most world units a second.")] public float MaxSpeed { get; set; } = 1;

    [Setting("Moves its object; off where something else does.")] public bool MovesObject { get; set; } = true;

    [Setting("Turns its object to where it walks.")] public bool TurnsObject { get; set; } = true;

    [Setting("It floats: water is its way, and land stops it.")] public bool Afloat { get; set; }

    Vector2 _aim;
    int _stepsToPlan, _generation;
    bool _isPlanned;

    /// <summary>Taken up at the next planning; <see cref="Search"/> plans at once.</summary>
    public Vector3? Destination { get; set; }

    public bool CanMove { get; set; } = true;

    public bool IsStopped { get; set; }

    /// <summary>Where the object should be at the end of this step.</summary>
    public Vector3 Position { get; private set; }

    /// <summary>World units a second.</summary>
    public Vector3 Velocity { get; private set; }

    internal float Radius { get; private set; }

    /// <summary>Where the object stands, on the map.</summary>
    internal Vector2 Spot => Transform.Position.Flat();

    NodeMap? Map => Afloat ? World.Paths.Grid?.Water : World.Paths.Grid?.Map;

    /// <summary>The place nearest to a point where the agent may stand; none without a grid or such a place.</summary>
    public Vector3? Nearest(Vector3 point)
    {
        if (Map is not { } map) return null;
        int node = map.Nearest(point.Flat(), isFree: true);
        return node < 0 ? null : map.Middle(node).At(0);
    }

    /// <summary>The agent may stand there.</summary>
    public bool IsFree(Vector3 point) => Map is not { } map || map.IsFree(point.Flat());

    /// <summary>Plans anew in the next step.</summary>
    public void Search() => _stepsToPlan = 0;

    /// <summary>Takes up a destination without delay.</summary>
    public void GoTo(Vector3 destination)
    {
        Destination = destination;
        Search();
    }

    /// <summary>Puts the agent elsewhere and drops its path; it may move from then on. Its object must be moved there too.</summary>
    public void Teleport(Vector3 position)
    {
        Position = position;
        CanMove = true;
        _isPlanned = false;
        Search();
        if (MovesObject) Transform.Position = position;
    }

    protected internal override void OnEnabled()
    {
        // A pooled unit begins its next life without the last one's goal.
        if (_generation != Object.Generation) Destination = null;
        _generation = Object.Generation;
        (Position, Velocity, Radius, _isPlanned) = (Transform.Position, default, 0, false);
        // Agents that appear together do not plan together.
        _stepsToPlan = World.Paths.Add(this) % StepsBetweenPlans;
    }

    protected internal override void OnDisabled() => World.Paths.Remove(this);

    internal void Advance(Neighbours neighbours)
    {
        Position = Transform.Position;
        Velocity = default;
        if (Radius == 0) Radius = Object.GetBelow<Collider>() is { } collider ? MathF.Max(0.1f, collider.Bounds.Size.X / 2) : 0.5f;
        if (!CanMove || IsStopped || Destination is not { } destination) return;

        var here = Position.Flat();
        var map = Map;
        if (--_stepsToPlan < 0 || !_isPlanned) Plan(map, here, destination.Flat());
        if (!_isPlanned) return;
        var way = _aim - here;
        float length = way.Length(), most = MaxSpeed * GameTime.StepLength;
        if (length < 1e-5f) return;
        // At a corner the next one is looked for at once.
        if (length <= most) _stepsToPlan = 0;
        else way *= most / length;

        var aside = Aside(neighbours, way, most);
        if (map is null || map.IsFree(here + aside) || !map.IsFree(here)) way = aside;
        Velocity = (way / GameTime.StepLength).At(0);
        Position += way.At(0);
        if (MovesObject) Transform.Position = Position;
        if (TurnsObject) Transform.Rotation = Rotations.Toward(Transform.Rotation, Rotations.Look(Velocity, -Vector3.UnitZ), TurnSpeed * GameTime.StepLength);
    }

    /// <summary>Round the others, and out of those that stand in it.</summary>
    Vector2 Aside(Neighbours neighbours, Vector2 way, float most)
    {
        float length = way.Length(), aside = neighbours.Aside(this, way / length, out var apart);
        if (aside != 0) way = (way + new Vector2(-way.Y, way.X) * aside).Normal() * length;
        return way + apart * most;
    }

    void Plan(NodeMap? map, Vector2 here, Vector2 goal)
    {
        _stepsToPlan = StepsBetweenPlans;
        if (map is null || map.HasLine(here, goal))
        {
            (_aim, _isPlanned) = (goal, true);
            return;
        }
        int node = map.Nearest(here, isFree: true);
        if (node < 0) return;
        int last = map.NearestReachable(goal, node);
        var end = map.ClosestOn(last, goal);
        if (node == last || map.HasLine(here, end))
        {
            (_aim, _isPlanned) = (end, true);
            return;
        }
        if (map.FieldTo(last) is { } field) (_aim, _isPlanned) = (Corner(map, field, here, node), true);
        else _stepsToPlan = 0;
    }

    /// <summary>The farthest place on the way that can be reached in a straight line.</summary>
    static Vector2 Corner(NodeMap map, FlowField field, Vector2 here, int node)
    {
        var corner = map.Middle(node);
        if (!map.IsFree(here)) return corner;
        for (int i = 0; i < LongestView; i++)
        {
            int next = field.Next(node);
            if (next == node || (i > 0 && !map.HasLine(here, map.Middle(next)))) break;
            (node, corner) = (next, map.Middle(next));
        }
        return corner;
    }
}
