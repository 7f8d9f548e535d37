using Drellix.Engine.Physics.Shapes;

namespace Drellix.Engine.Physics;

/// <summary>
/// A shape on the map that others touch. It moves as one with the nearest body above it; without a body it is scenery.
/// On an object that stands on the map, lengths run along its forward axis, else along its up axis.
/// </summary>
[Partner]
public abstract class Collider : Component, ITransformListener
{
    [Setting("Feels others without stopping them.")]
    public bool Trigger
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Renew();
        }
    }

    PhysicsSpace? _space;
    ITransformListener? _nextListener;
    Vector2[][]? _placedOutline;

    /// <summary>What this collider moves with.</summary>
    public Body? Body { get; private set; }

    public Bounds Bounds
    {
        get
        {
            World.Physics.Refresh();
            if (!IsIn) Place();
            float z = Transform.Position.Z;
            return new Bounds(Extent.Min.At(z), Extent.Max.At(z));
        }
    }

    /// <summary>Convex pieces in the object's own plane, before stretching; one without corners is a circle.</summary>
    private protected abstract Vector2[][] Outline { get; }

    private protected virtual Vector2 Stretch => Vector2.One;

    /// <summary>Of a circle, before scaling.</summary>
    private protected virtual float Reach => 0;

    internal Convex[] Pieces { get; private set; } = [];

    internal Extent Extent;

    /// <summary>False while an outline is empty or scaled to nothing.</summary>
    internal bool HasShape { get; private set; }

    /// <summary>The cells of the grid in which the collider is listed.</summary>
    internal CellRange Cells = CellRange.None;

    /// <summary>The object's.</summary>
    internal int Layer { get; private set; }

    internal int ListedLayer;

    /// <summary>The mask of the layers that this collider touches.</summary>
    internal int Touched { get; private set; }

    internal bool IsListedTrigger;

    /// <summary>In order of first appearance, so that equal runs give equal results.</summary>
    internal int Number { get; private set; }

    /// <summary>Takes part: on, and its body too.</summary>
    internal bool IsIn { get; private set; }

    /// <summary>The shape is out of date.</summary>
    internal bool IsStale;

    /// <summary>Changed since the last step.</summary>
    internal bool IsMoved;

    /// <summary>Rises with each change that ends all contacts: on or off, layer, trigger or solid, body.</summary>
    internal int Life { get; private set; }

    /// <summary>The life that began when the collider was last switched on.</summary>
    internal int Since { get; private set; }

    internal bool IsPushed => Body is { Pushed: true };

    /// <summary>Shots are fast and thin: they are tested along their way since the last step.</summary>
    internal bool IsShot { get; private set; }

    /// <summary>The middle of the shape at the last step, valid for one life.</summary>
    internal (Vector2 Middle, int Life) Last = (default, -1);

    /// <summary>The nearest point of the collider, the given one itself when it lies inside.</summary>
    public Vector2 ClosestPoint(Vector2 point)
    {
        World.Physics.Refresh();
        if (!IsIn) Place();
        return NearestTo(point);
    }

    protected internal override void OnCreated()
    {
        _space = World.Physics;
        Number = _space.NextNumber();
        Layer = Object.Layer;
        (_nextListener, Transform.Listener) = (Transform.Listener, this);
    }

    protected internal override void OnEnabled()
    {
        FindBody();
        UpdateIn();
    }

    protected internal override void OnDisabled() => UpdateIn();

    protected internal override void OnLayerChanged()
    {
        Layer = Object.Layer;
        Renew();
    }

    protected internal override void OnDestroyed()
    {
        SetBody(null);
        if (Transform.Listener == this) Transform.Listener = _nextListener;
        else
            for (var at = Transform.Listener as Collider; at is not null; at = at._nextListener as Collider)
                if (at._nextListener == this) at._nextListener = _nextListener;
    }

    internal override void MarkGone()
    {
        base.MarkGone();
        UpdateIn();
    }

    void ITransformListener.OnMoved()
    {
        Touch();
        _nextListener?.OnMoved();
    }

    void ITransformListener.OnParentChanged()
    {
        if (IsOn && FindBody())
        {
            Renew();
            UpdateIn();
        }
        _nextListener?.OnParentChanged();
    }

    /// <summary>To be called after size or outline changed; contacts go on.</summary>
    private protected void Touch()
    {
        if (IsIn) _space!.Touch(this);
    }

    /// <summary>Looks for the nearest body; true when it is another one than before.</summary>
    internal bool FindBody()
    {
        for (var at = Transform; at is not null; at = at.Parent)
            if (at.Object.Get<Body>() is { } body) return SetBody(body);
        return SetBody(null);
    }

    internal void UpdateIn()
    {
        bool isIn = IsOn && !IsGone && Body is null or { IsOn: true };
        if (isIn == IsIn) return;
        IsIn = isIn;
        Life++;
        if (isIn) Since = Life;
        _space!.Touch(this);
    }

    bool SetBody(Body? body)
    {
        if (body == Body) return false;
        Body?.Colliders.Remove(this);
        Body = body;
        body?.Colliders.Add(this);
        return true;
    }

    void Renew()
    {
        Life++;
        Touch();
    }

    /// <summary>Brings the pieces to where the object stands now.</summary>
    internal void Place()
    {
        var outline = Outline;
        if (outline != _placedOutline)
        {
            _placedOutline = outline;
            Pieces = Array.ConvertAll(outline, static piece => new Convex(piece.Length));
        }
        var (at, scale) = (Transform.Position.Flat(), Transform.Scale);
        if (Pieces.Length == 1 && Pieces[0].IsRound)
        {
            float radius = Reach * MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Y));
            (Pieces[0].Middle, Pieces[0].Radius) = (at, radius);
            Extent = new Extent(at, at).Grown(radius);
            HasShape = true;
        }
        else PlacePolygons(outline, at, scale);
        if (!Trigger) Extent = Extent.Grown(PhysicsSpace.Skin);
        IsShot = Trigger && Pieces.Length == 1 && (Layers.Shots & Layers.Bit(Layer)) != 0;
        Touched = Layers.Touching(Layer);
    }

    void PlacePolygons(Vector2[][] outline, Vector2 at, Vector3 scale)
    {
        var (right, along) = AxesOnMap(Transform.Rotation, scale);
        right *= Stretch.X;
        along *= Stretch.Y;
        float area = right.X * along.Y - right.Y * along.X;
        HasShape = outline.Length > 0 && MathF.Abs(area) > 1e-9f;
        if (!HasShape) return;
        for (int k = 0; k < outline.Length; k++)
        {
            var from = outline[k];
            ref var piece = ref Pieces[k];
            for (int i = 0; i < from.Length; i++)
            {
                var point = from[area < 0 ? from.Length - 1 - i : i];
                piece.Points[i] = at + right * point.X + along * point.Y;
            }
            piece.Complete();
            Extent = k == 0 ? piece.Extent : Extent.With(piece.Extent);
        }
    }

    /// <summary>The object's right axis and the flatter one of up and forward, seen from above.</summary>
    static (Vector2 Right, Vector2 Along) AxesOnMap(Quaternion turn, Vector3 scale)
    {
        if (turn.IsIdentity) return (new Vector2(scale.X, 0), new Vector2(0, scale.Y));
        var (up, forward) = (Vector3.Transform(Vector3.UnitY, turn), Vector3.Transform(Vector3.UnitZ, turn));
        var along = MathF.Abs(up.Z) > MathF.Abs(forward.Z) ? forward * scale.Z : up * scale.Y;
        return (Vector3.Transform(Vector3.UnitX, turn).Flat() * scale.X, along.Flat());
    }

    /// <summary>The smallest gap of all pieces, with the normal towards this collider.</summary>
    internal float GapTo(Collider other, out Vector2 normal)
    {
        if (Pieces.Length == 1 && other.Pieces.Length == 1) return Gap.Between(Pieces[0], other.Pieces[0], out normal);
        float best = float.MaxValue;
        normal = default;
        foreach (ref var mine in Pieces.AsSpan())
        {
            foreach (ref var theirs in other.Pieces.AsSpan())
            {
                float gap = Gap.Between(mine, theirs, out var way);
                if (gap < best) (best, normal) = (gap, way);
            }
        }
        return best;
    }

    internal Vector2 NearestTo(Vector2 point)
    {
        if (!HasShape) return Transform.Position.Flat();
        var (nearest, best) = (point, float.MaxValue);
        foreach (ref var piece in Pieces.AsSpan())
        {
            float gap = MathF.Max(0, Gap.Between(point, piece, out var normal));
            if (gap < best) (best, nearest) = (gap, point - normal * gap);
        }
        return nearest;
    }
}
