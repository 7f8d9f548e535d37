namespace Drellix.Engine.UI;

/// <summary>
/// The transform of a node on the canvas: a rectangle that hangs in that of its parent. All canvases share one space of
/// 1080 x 1920 units, y up, with its origin in the centre; a rectangle without one above hangs in the whole screen.
/// </summary>
public sealed class UIRect : Transform
{
    /// <summary>The canvas in its own units.</summary>
    public static readonly Vector2 Screen = new(1080, 1920);

    /// <summary>All of it, on the canvas.</summary>
    public static readonly Area ScreenArea = new(-Screen / 2, Screen / 2);

    Anchor _anchor = Anchor.Middle;
    Vector2 _pivot = new(0.5f), _sizeDelta, _size, _held;

    /// <summary>Changes it and keeps the distances from the anchor.</summary>
    [Setting("Sides of the parent: left, right, top, bottom; wide, tall and fill stretch.")]
    public Anchor Anchor
    {
        get => _anchor;
        set
        {
            var at = AnchoredPosition;
            _anchor = value;
            Fit();
            AnchoredPosition = at;
        }
    }

    public Vector2 AnchorMin
    {
        get => _anchor.Min;
        set => Anchor = _anchor with { Min = value };
    }

    /// <summary>The point about which it turns and scales, as a share of its size.</summary>
    [Setting("Point about which it turns and scales, 0 to 1 from the lower left.")]
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            var at = AnchoredPosition;
            Change(_size, value);
            AnchoredPosition = at;
        }
    }

    [Setting("Distance from the anchored side or corner, y up.", Name = "at")]
    public Vector2 AnchoredPosition
    {
        get => LocalPosition.Flat() - Origin(Parent);
        set => LocalPosition = (value + Origin(Parent)).At(LocalPosition.Z);
    }

    /// <summary>Width and height; along a stretched side, what is added to the parent's.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set
        {
            IsSizeGiven = true;
            SetDelta(value);
        }
    }

    /// <summary>The real size, whatever the anchors.</summary>
    public Vector2 Size
    {
        get => _size;
        set => SizeDelta = value - ParentSize(Parent) * _anchor.Span;
    }

    public float Width
    {
        get => _size.X;
        set => Size = new Vector2(value, _size.Y);
    }

    public float Height
    {
        get => _size.Y;
        set => Size = new Vector2(_size.X, value);
    }

    /// <summary>Lower left corner, counted from the lower anchor.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - _sizeDelta * _anchor.Own;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>Upper right corner, counted from the upper anchor.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + _sizeDelta * (Vector2.One - _anchor.Own);
        set => SetOffsets(OffsetMin, value);
    }

    [Setting("Lifts the node out of the order of its neighbours; the highest is on top.")] public int? Order { get; set; }

    /// <summary>Null lets visible surfaces and controls take taps.</summary>
    [Setting("false lets taps through, here and below; true takes them even where nothing is drawn.")] public bool? Hits { get; set; }

    [Setting("Opacity of the node and all below it, 0 to 1.")] public float Alpha { get; set; } = 1;

    /// <summary>0 for full colour, 1 for grey; for all below it too.</summary>
    [Setting("0 for full colour to 1 for grey, also below.")] public float Grey { get; set; }

    /// <summary>False hides the node and all below it and lets taps through, while its components go on.</summary>
    public bool IsShown { get; set; } = true;

    /// <summary>What draws this node, while it is on.</summary>
    public Widget? Widget { get; internal set; }

    /// <summary>The rectangle in its own space, whose origin is the pivot.</summary>
    public Area Area => new(-_pivot * _size, (Vector2.One - _pivot) * _size);

    /// <summary>From its own space to the canvas.</summary>
    public Matrix3x2 ToCanvas
    {
        get
        {
            var (at, turn, scale) = (Position, Rotation, Scale);
            if (turn.IsIdentity) return new Matrix3x2(scale.X, 0, 0, scale.Y, at.X, at.Y);
            Vector3 right = Vector3.Transform(Vector3.UnitX, turn) * scale.X, up = Vector3.Transform(Vector3.UnitY, turn) * scale.Y;
            return new Matrix3x2(right.X, right.Y, up.X, up.Y, at.X, at.Y);
        }
    }

    /// <summary>The upright rectangle around it on the canvas.</summary>
    public Area CanvasArea => Area.Through(ToCanvas);

    /// <summary>The middle of the rectangle on the canvas.</summary>
    public Vector2 Centre => Vector2.Transform(Area.Centre, ToCanvas);

    /// <summary>The order in which the node is really drawn.</summary>
    public int DrawnOrder
    {
        get
        {
            for (Transform? at = this; at is UIRect rect; at = at.Parent)
                if (rect.Order is { } order) return order;
            return 0;
        }
    }

    internal bool IsSizeGiven { get; private set; }

    [Setting("Width and height; along a stretched side added to the parent's. Left out, it follows from the style or content.", Name = "size")]
    Vector2? GivenSize
    {
        get => IsSizeGiven ? _sizeDelta : null;
        set
        {
            IsSizeGiven = value is not null;
            if (value is { } size) SetDelta(size);
        }
    }

    /// <summary>An empty node below another one, or a new canvas.</summary>
    public static UIRect Make(string name, Transform? parent = null)
    {
        var rect = new UIRect();
        _ = new SceneObject(World.Current, name, rect);
        rect.SetParent(parent ?? World.Current.Scenes.Active.Root.Transform, keepWorld: false);
        return rect;
    }

    /// <summary>A new node below this one with a widget.</summary>
    public T Add<T>(string name, Anchor? anchor = null, Vector2 at = default, Vector2? size = null) where T : Widget, new()
    {
        var rect = Make(name, this);
        if (anchor is { } side) rect.Anchor = side;
        if (size is { } given) rect.SizeDelta = given;
        rect.AnchoredPosition = at;
        return rect.Object.Add<T>();
    }

    /// <summary>A point of the canvas in this node's own space.</summary>
    public Vector2 FromCanvas(Vector2 point) => Matrix3x2.Invert(ToCanvas, out var back) ? Vector2.Transform(point, back) : new Vector2(float.NaN);

    /// <summary>The upright rectangle around it in another node's space.</summary>
    public Area AreaIn(UIRect other) => Matrix3x2.Invert(other.ToCanvas, out var back) ? Area.Through(ToCanvas * back) : default;

    public bool Contains(Vector2 canvasPoint) => Area.Contains(FromCanvas(canvasPoint));

    /// <summary>Lies exactly over another node, whatever the parents of the two.</summary>
    public void Cover(UIRect other) => Cover(other.CanvasArea);

    /// <summary>Takes up an area of the canvas.</summary>
    public void Cover(in Area area)
    {
        var scale = Parent?.Scale ?? Vector3.One;
        Size = area.Size / new Vector2(scale.X, scale.Y);
        Position = (area.Min + area.Size * _pivot).At(Position.Z);
    }

    /// <summary>Becomes a line between two points of the parent's space.</summary>
    public void Connect(Vector2 from, Vector2 to, float breadth)
    {
        Size = new Vector2(Vector2.Distance(from, to), breadth);
        LocalRotation = Rotations.FromEuler(0, 0, Angles.FromRight(to - from));
        LocalPosition = Vector2.Lerp(from, to, _pivot.X).At(LocalPosition.Z);
    }

    /// <summary>Takes a size from its content where neither a size was given nor a side is stretched.</summary>
    internal void TakeNatural(Vector2 size)
    {
        if (IsSizeGiven) return;
        SetDelta(new Vector2(_anchor.IsWide ? _sizeDelta.X : size.X, _anchor.IsTall ? _sizeDelta.Y : size.Y));
    }

    /// <summary>A size that a layout gives, which does not count as given.</summary>
    internal void TakeSize(Vector2 size) => SetDelta(size - ParentSize(Parent) * _anchor.Span);

    /// <summary>Puts its lower left corner to a point in the parent's space.</summary>
    internal void PlaceCorner(Vector2 corner) => LocalPosition = (corner + _pivot * _size).At(LocalPosition.Z);

    protected internal override void OnParentChanged(Transform? before, bool keepWorld)
    {
        if (keepWorld) _sizeDelta = _size - ParentSize(Parent) * _anchor.Span;
        else
        {
            var at = LocalPosition.Flat() - Origin(before);
            Fit();
            AnchoredPosition = at;
        }
        if (Parent is null or UIRect) Object.World.UI.Leave(this);
        else Object.World.UI.Join(this);
    }

    void SetDelta(Vector2 delta)
    {
        if (delta == _sizeDelta && _size == ParentSize(Parent) * _anchor.Span + delta) return;
        var at = AnchoredPosition;
        _sizeDelta = delta;
        Fit();
        AnchoredPosition = at;
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + _sizeDelta * _anchor.Own;
    }

    void Fit() => Change(ParentSize(Parent) * _anchor.Span + _sizeDelta, _pivot);

    /// <summary>Gives it another frame; the children keep their distances from their anchors.</summary>
    void Change(Vector2 size, Vector2 pivot)
    {
        if (size == _size && pivot == _pivot) return;
        foreach (var child in ChildList)
            if (child is UIRect rect) rect._held = rect.AnchoredPosition;
        (_size, _pivot) = (size, pivot);
        foreach (var child in ChildList)
        {
            if (child is not UIRect rect) continue;
            rect.Fit();
            rect.AnchoredPosition = rect._held;
        }
    }

    /// <summary>Where the pivot stands, in a parent's space, when the anchored position is zero.</summary>
    Vector2 Origin(Transform? parent)
    {
        var pivot = parent is UIRect rect ? rect._pivot : new Vector2(0.5f);
        return ParentSize(parent) * (_anchor.Origin - pivot) + (_pivot - _anchor.Own) * _size;
    }

    static Vector2 ParentSize(Transform? parent) => parent is UIRect rect ? rect._size : Screen;
}
