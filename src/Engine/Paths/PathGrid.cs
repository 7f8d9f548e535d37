namespace Drellix.Engine.Paths;

/// <summary>
/// Knows which squares of the map are free to walk. It looks at the colliders once when the scene begins, and again where
/// it is told that something changed.
/// </summary>
public sealed class PathGrid : Component
{
    [Setting("Width and length in world units; the object stands at the lower left corner.")] public Vector2 Size { get; set; } = new(20, 160);

    [Setting("Side of a node in world units.")] public float Node { get; set; } = 1;

    [Setting("The layers whose colliders block the way.")]
    int _layers = Layers.MaskOf(nameof(Layers.PathBlock), nameof(Layers.Obstacle), nameof(Layers.Construct), nameof(Layers.HighBlock), nameof(Layers.Air),
        nameof(Layers.Water));

    readonly List<Bounds> _updates = [];
    NodeMap? _map, _water;

    /// <summary>A look at the whole grid is asked for and follows in the next step.</summary>
    public bool IsScanning { get; private set; }

    internal NodeMap Map
    {
        get
        {
            if (_map is null) ScanNow();
            return _map!;
        }
    }

    /// <summary>The ways of what floats; worked out when the first boat asks.</summary>
    internal NodeMap Water
    {
        get
        {
            if (_water is null) ScanNow(ref _water, isAfloat: true);
            return _water!;
        }
    }

    public void Scan() => IsScanning = true;

    /// <summary>Checks the nodes inside a box again. Runs in the next step, when a destroyed collider is gone.</summary>
    public void Update(Bounds box) => _updates.Add(box);

    /// <summary>The node nearest to a point, if there is one.</summary>
    /// <param name="walkable">False to look for obstacles.</param>
    public PathNode? Nearest(Vector3 point, bool walkable = true)
    {
        int node = Map.Nearest(point.Flat(), walkable);
        return node < 0 ? null : new PathNode(Map.Middle(node).At(0), Map.ClosestOn(node, point.Flat()).At(0));
    }

    /// <summary>A point itself, or the middle of the nearest node to which a way leads from another point.</summary>
    public Vector3? NearestReachable(Vector3 point, Vector3 from)
    {
        int start = Map.Nearest(from.Flat(), isFree: true);
        if (start < 0) return null;
        int node = Map.NearestReachable(point.Flat(), start);
        return node == Map.NodeAt(point.Flat()) ? point : Map.Middle(node).At(point.Z);
    }

    protected internal override void OnEnabled()
    {
        World.Paths.Add(this);
        Scan();
    }

    protected internal override void OnDisabled() => World.Paths.Remove(this);

    internal void Step()
    {
        if (IsScanning)
        {
            ScanNow();
            IsScanning = false;
            _updates.Clear();
            World.Paths.TellScanned();
        }
        if (_updates.Count > 0)
        {
            bool isChanged = false;
            foreach (var box in _updates) isChanged |= _map!.Check(World.Physics, _layers, box.Min.Flat(), box.Max.Flat());
            if (isChanged) _map!.Complete();
            if (isChanged && _water is not null) ScanNow(ref _water, isAfloat: true);
            _updates.Clear();
        }
        _map?.BeginStep();
        _water?.BeginStep();
    }

    void ScanNow()
    {
        ScanNow(ref _map, isAfloat: false);
        if (_water is not null) ScanNow(ref _water, isAfloat: true);
    }

    void ScanNow(ref NodeMap? map, bool isAfloat)
    {
        var corner = Transform.Position.Flat();
        if (map is null || map.Corner != corner || map.Size != Size || map.Side != Node) map = new NodeMap(corner, Size, Node, isAfloat);
        map.Check(World.Physics, _layers, corner, corner + Size);
        map.Complete();
    }
}
