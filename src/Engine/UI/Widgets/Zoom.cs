namespace Drellix.Engine.UI.Widgets;

/// <summary>A large plan that a finger moves and the wheel enlarges, about the point under the pointer.</summary>
public sealed class Zoom : Widget, IPointerDrag, IWheel
{
    const float WheelStep = 1.12f;

    UIRect? _content;
    float _zoom = 1;

    [Setting("Smallest zoom.")] public float Min { get; set; } = 1;

    [Setting("Largest zoom.")] public float Max { get; set; } = 2;

    /// <summary>The node that is moved: the first child unless another one is given.</summary>
    public UIRect? Content
    {
        get => _content.IsAlive() ? _content : _content = Rect.ChildCount > 0 ? Rect.ChildList[0] as UIRect : null;
        set => _content = value;
    }

    [Setting("Zoom, kept between the smallest and the largest.")]
    public float Value
    {
        get => _zoom;
        set => ZoomAt(value, Rect.Area.Centre);
    }

    protected internal override Area? Clip => Rect.Area.Inside(Look.Pad);

    protected internal override bool CatchesTaps => true;

    /// <summary>Keeps a point of the node's own space where it is.</summary>
    public void ZoomAt(float zoom, Vector2 point)
    {
        float before = _zoom;
        _zoom = Math.Clamp(zoom, MathF.Min(Min, Max), MathF.Max(Min, Max));
        if (Content is not { } content) return;
        var middle = content.LocalPosition.Flat();
        content.LocalScale = new Vector3(_zoom, _zoom, 1);
        Move(content, point + (middle - point) * (_zoom / before));
    }

    /// <summary>Brings a node inside the content to the middle, as far as the edges allow.</summary>
    public void Show(UIRect target)
    {
        if (Content is { } content) Move(content, content.LocalPosition.Flat() + Rect.Area.Centre - Rect.FromCanvas(target.Centre));
    }

    /// <summary>The plan stands still under a finger, so that a tap on a part of it finds it.</summary>
    public void OnDragPossible(PointerEvent pointer) => Content?.KillTweens();

    public void OnDrag(PointerEvent pointer)
    {
        if (Content is { } content) Move(content, content.LocalPosition.Flat() + pointer.Delta / new Vector2(Rect.Scale.X, Rect.Scale.Y));
    }

    public bool OnWheel(Vector2 turn, PointerEvent pointer)
    {
        ZoomAt(_zoom * MathF.Pow(WheelStep, turn.Y), Rect.FromCanvas(pointer.OnCanvas));
        return true;
    }

    protected internal override void Arrange()
    {
        if (Content is not { } content) return;
        if (content.LocalScale.X != _zoom) content.LocalScale = new Vector3(_zoom, _zoom, 1);
        Move(content, content.LocalPosition.Flat());
    }

    /// <summary>The content never leaves a gap at an edge; a smaller one stays in the middle.</summary>
    void Move(UIRect content, Vector2 to)
    {
        Area view = Rect.Area, all = new(content.Area.Min * content.LocalScale.Flat(), content.Area.Max * content.LocalScale.Flat());
        content.LocalPosition = new Vector3(
            Keep(to.X, view.Max.X - all.Max.X, view.Min.X - all.Min.X),
            Keep(to.Y, view.Max.Y - all.Max.Y, view.Min.Y - all.Min.Y), content.LocalPosition.Z);

        static float Keep(float value, float low, float high) => low > high ? (low + high) / 2 : Math.Clamp(value, low, high);
    }
}
