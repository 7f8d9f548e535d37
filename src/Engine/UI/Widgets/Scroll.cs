namespace Drellix.Engine.UI.Widgets;

public enum ScrollAxis { Vertical, Horizontal, Both }

/// <summary>What happens at the ends: it gives way and springs back, stops, or goes on.</summary>
public enum ScrollEnds { Elastic, Clamped, Free }

/// <summary>
/// A window onto its only child, which may be larger; several children are put into one line. A finger, the wheel or code moves
/// it; a drag along the other axis is left to the scroll view around it.
/// </summary>
public class Scroll : Widget, IPointerDrag, IWheel
{
    const string ThumbStyle = "ScrollThumb";

    /// <summary>Canvas units for one notch of the wheel.</summary>
    const float WheelStep = 160;

    /// <summary>Share of the speed that is lost in a second, as a rate.</summary>
    const float Friction = 5;

    /// <summary>Canvas units that rounding may cost.</summary>
    const float Hair = 0.01f;

    const float SpringRate = 14, ThumbSeconds = 0.8f, RoamRest = 1.5f;

    /// <summary>Seconds without a move after which a finger throws nothing as it leaves.</summary>
    const float FingerRest = 0.1f;

    static readonly TweenProperty<Scroll, Vector2> _offsetProperty = new(scroll => scroll.Offset, (scroll, value) => scroll.Offset = value);

    UIRect? _content;
    Vector2 _offset, _velocity, _normal = Vector2.One, _dragged;
    TweenRun _moving;
    float _thumbUntil, _roamed, _draggedAt;
    bool _isHeld;

    [Setting("Vertical, horizontal or both.")] public ScrollAxis Axis { get; set; }

    [Setting("What happens at the ends: elastic, clamped, free.")] public ScrollEnds Ends { get; set; }

    [Setting("Space between its children.")] public float Gap { get; set; }

    [Setting("Canvas units a second that it scrolls to and fro by itself.")] public float Roam { get; set; }

    [Setting("Shows how far it has come while it moves.")] public bool Thumb { get; set; } = true;

    [Setting("What happens when it has moved.")] public Calls OnChange { get; private set; } = new();

    /// <summary>The node that is moved: the first child unless another one is given.</summary>
    public UIRect? Content
    {
        get => _content.IsAlive() ? _content : _content = Rect.ChildCount > 0 ? Rect.ChildList[0] as UIRect : null;
        set => _content = value;
    }

    /// <summary>What shows the content, in the node's own space.</summary>
    public Area Viewport => Rect.Area.Inside(Look.Pad);

    /// <summary>How far the content is moved to the left and up, from its upper left corner.</summary>
    public Vector2 Offset
    {
        get => _offset;
        set
        {
            if (_offset == value) return;
            _offset = value;
            World.UI.ScrolledAt = World.Time.RealNow;
            _thumbUntil = World.Time.RealNow + ThumbSeconds;
            PlaceContent();
            OnMoved();
            OnChange.Run();
        }
    }

    /// <summary>The largest offset; zero along an axis on which the content fits.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, ContentSize - Viewport.Size) * AxisMask;

    /// <summary>From 0 to 1 on each axis, (1, 1) is the top. Where the content fits it keeps what was set.</summary>
    public Vector2 NormalPosition
    {
        get
        {
            var range = Range;
            return new Vector2(range.X > 0 ? _offset.X / range.X : _normal.X, range.Y > 0 ? 1 - _offset.Y / range.Y : _normal.Y);
        }
        set
        {
            StopMoving();
            _normal = value;
            Offset = OffsetOf(value);
        }
    }

    /// <summary>Moves by itself or under a finger.</summary>
    public bool IsMoving => _isHeld || _moving.IsActive || _velocity.LengthSquared() > 1;

    protected internal override Area? Clip => Viewport;

    protected internal override bool CatchesTaps => true;

    protected virtual Vector2 ContentSize => Content?.Size ?? default;

    /// <summary>The finger that drags it stands still.</summary>
    protected bool IsFingerAtRest => World.Time.RealNow - _draggedAt > FingerRest;

    /// <summary>There is more than it shows.</summary>
    bool HasWay => Ends == ScrollEnds.Free || Range.X > Hair || Range.Y > Hair;

    /// <summary>1 on each axis that it scrolls.</summary>
    protected Vector2 AxisMask => Axis switch { ScrollAxis.Vertical => Vector2.UnitY, ScrollAxis.Horizontal => Vector2.UnitX, _ => Vector2.One };

    public TweenRun MoveTo(Vector2 offset, float seconds, Easing? ease = null)
    {
        StopMoving();
        return _moving = World.Tweens.To(this, _offsetProperty, offset, seconds).On(Clock.Real).WithEase(ease ?? Ease.OutQuad);
    }

    /// <summary>To a position from 0 to 1 on each axis.</summary>
    public TweenRun MoveToNormal(Vector2 position, float seconds, Easing? ease = null) => MoveTo(OffsetOf(position), seconds, ease);

    public void StopMoving()
    {
        _moving.Kill();
        _velocity = default;
    }

    /// <summary>The position that puts the middle of a node inside the content into the middle of the view.</summary>
    public Vector2 NormalPositionOf(UIRect target)
    {
        var range = Range;
        var way = Rect.FromCanvas(target.Centre) - Viewport.Centre;
        var position = NormalPosition + new Vector2(range.X > 0 ? way.X / range.X : 0, range.Y > 0 ? way.Y / range.Y : 0);
        return Ends == ScrollEnds.Free ? position : Vector2.Clamp(position, Vector2.Zero, Vector2.One);
    }

    /// <summary>Scrolls no further than it takes to show all of a node.</summary>
    public void EnsureVisible(UIRect target, float seconds = 0.2f)
    {
        // What is in sight now may be on its way out.
        StopMoving();
        Area area = target.AreaIn(Rect), view = Viewport;
        var way = new Vector2(Need(area.Min.X, area.Max.X, view.Min.X, view.Max.X), -Need(area.Min.Y, area.Max.Y, view.Min.Y, view.Max.Y));
        if (way * AxisMask != default) MoveTo(Vector2.Clamp(_offset + way * AxisMask, Vector2.Zero, Range), seconds);

        static float Need(float from, float to, float low, float high) => from < low || to - from > high - low ? from - low : MathF.Max(0, to - high);
    }

    /// <summary>Whether all of a node lies inside the view, on the axes that scroll.</summary>
    public bool IsVisible(UIRect target)
    {
        Area area = target.AreaIn(Rect), view = Viewport.Grown(Hair);
        bool isAcross = area.Min.X >= view.Min.X && area.Max.X <= view.Max.X, isUp = area.Min.Y >= view.Min.Y && area.Max.Y <= view.Max.Y;
        return (Axis == ScrollAxis.Vertical || isAcross) && (Axis == ScrollAxis.Horizontal || isUp);
    }

    public void OnDragPossible(PointerEvent pointer) => StopMoving();

    public virtual bool OnDragBegin(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.Start);
        bool isMine = Axis == ScrollAxis.Both || Axis == ScrollAxis.Horizontal == way.X > way.Y;
        if (!isMine && Rect.Parent?.Object.GetAbove<Scroll>() is not null) return false;
        _isHeld = true;
        _dragged = _offset;
        return true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        var way = pointer.Delta * new Vector2(-1, 1) * AxisMask;
        _draggedAt = World.Time.RealNow;
        _dragged += way;
        Offset = Ends == ScrollEnds.Free ? _dragged : Soften(_dragged);
        if (World.Time.RealDelta > 0) _velocity = Vector2.Lerp(_velocity, way / World.Time.RealDelta, 0.5f);
    }

    public virtual void OnDragEnd(PointerEvent pointer)
    {
        _isHeld = false;
        if (IsFingerAtRest) _velocity = default;
    }

    /// <summary>An upright turn moves a list that lies across only where no upright one around it could take it.</summary>
    public bool OnWheel(Vector2 turn, PointerEvent pointer)
    {
        bool isAcross = Axis == ScrollAxis.Horizontal;
        if (!HasWay || (isAcross && turn.X == 0 && IsInUprightList())) return false;
        Roll((isAcross ? new Vector2(turn.X - turn.Y, 0) : new Vector2(turn.X, -turn.Y)) * AxisMask);
        return true;
    }

    protected internal override void OnCreated()
    {
        if (Rect.ChildCount < 2 || Axis == ScrollAxis.Both) return;
        var children = Rect.Children.ToArray();
        LayoutWidget line = Axis == ScrollAxis.Vertical
            ? Rect.Add<Column>("Content", new Anchor(new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1)))
            : Rect.Add<Row>("Content", new Anchor(Vector2.Zero, new Vector2(0, 1), new Vector2(0, 0.5f)));
        line.Gap = new Vector2(Gap);
        foreach (var child in children) child.SetParent(line.Rect, keepWorld: false);
        Content = line.Rect;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        _velocity = default;
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        _moving.Kill();
        _isHeld = false;
    }

    protected internal override void OnFrame()
    {
        float passed = World.Time.RealDelta;
        if (_isHeld || _moving.IsActive || passed <= 0) return;
        if (Roam > 0) RoamOn(passed);
        var within = Ends == ScrollEnds.Free ? _offset : Vector2.Clamp(_offset, Vector2.Zero, Range);
        if (_velocity == default && within == _offset) return;
        float kept = MathF.Exp(-Friction * passed);
        var to = _offset + _velocity * ((1 - kept) / Friction);
        _velocity *= kept;
        var inside = Ends == ScrollEnds.Free ? to : Vector2.Clamp(to, Vector2.Zero, Range);
        if (inside != to)
        {
            _velocity *= new Vector2(inside.X == to.X ? 1 : 0, inside.Y == to.Y ? 1 : 0);
            to = Ends == ScrollEnds.Clamped || Vector2.DistanceSquared(to, inside) < 0.25f
                ? inside
                : Vector2.Lerp(to, inside, 1 - MathF.Exp(-SpringRate * passed));
        }
        if (_velocity.LengthSquared() < 9) _velocity = default;
        Offset = to;
    }

    protected internal override void Arrange() => PlaceContent();

    protected internal override void DrawAbove(IPainter painter)
    {
        float left = _thumbUntil - World.Time.RealNow;
        var range = Range;
        if (!Thumb || left <= 0 || range == default) return;
        var look = World.UI.Styles.LookOf(ThumbStyle);
        if (!look.HasPlate) return;
        var area = Rect.Area;
        float width = look.Size?.X ?? 12, opacity = MathF.Min(1, left / 0.3f);
        look.Plate.Face = new Paint(Faded(look.Plate.Face.Top, opacity), Faded(look.Plate.Face.Foot, opacity));
        if (range.Y > Hair)
        {
            float length = MathF.Max(width * 3, area.Height * area.Height / (area.Height + range.Y)), way = Math.Clamp(_offset.Y / range.Y, 0, 1);
            painter.Plate(new Vector2(area.Max.X - width, area.Max.Y - length - (area.Height - length) * way), new Vector2(width, length), look.Plate);
        }
        if (range.X > Hair && Axis != ScrollAxis.Vertical)
        {
            float length = MathF.Max(width * 3, area.Width * area.Width / (area.Width + range.X)), way = Math.Clamp(_offset.X / range.X, 0, 1);
            painter.Plate(new Vector2(area.Min.X + (area.Width - length) * way, area.Min.Y), new Vector2(length, width), look.Plate);
        }
    }

    protected Vector2 OffsetOf(Vector2 normal) => new Vector2(normal.X, 1 - normal.Y) * Range;

    /// <param name="notches">Of the wheel, to the right and down.</param>
    protected virtual void Roll(Vector2 notches)
    {
        _moving.Kill();
        _velocity += notches * (WheelStep * Friction);
    }

    /// <summary>Called after each move, before the listeners.</summary>
    protected virtual void OnMoved()
    {
    }

    protected virtual void PlaceContent()
    {
        if (Content is not { } content) return;
        var view = Viewport;
        var corner = new Vector2(view.Min.X - _offset.X, view.Max.Y + _offset.Y - content.Height);
        // Along an axis that does not scroll the content stands where its anchor puts it.
        var own = content.Area.Min + content.LocalPosition.Flat();
        content.PlaceCorner(new Vector2(Axis == ScrollAxis.Vertical ? own.X : corner.X, Axis == ScrollAxis.Horizontal ? own.Y : corner.Y));
    }

    bool IsInUprightList()
    {
        for (var above = Rect.Parent; above is not null; above = above.Parent)
            if (above.Object.Get<Scroll>() is { IsOn: true, HasWay: true } list && list.Axis != ScrollAxis.Horizontal) return true;
        return false;
    }

    /// <summary>Beyond an end the content follows the finger less and less.</summary>
    Vector2 Soften(Vector2 offset)
    {
        var inside = Vector2.Clamp(offset, Vector2.Zero, Range);
        if (Ends == ScrollEnds.Clamped) return inside;
        var over = offset - inside;
        var size = Vector2.Max(Viewport.Size, Vector2.One);
        return inside + over / (Vector2.One + 2 * Vector2.Abs(over) / size) * 0.6f;
    }

    void RoamOn(float passed)
    {
        var range = Range;
        float way = range.X + range.Y;
        if (way <= 0) return;
        _roamed += passed;
        float leg = way / Roam + RoamRest, at = _roamed % (2 * leg);
        float share = Math.Clamp((at < leg ? at : 2 * leg - at) * Roam / way, 0, 1);
        Offset = range * share;
    }

    static Colour Faded(Colour colour, float opacity) => colour.WithAlpha(colour.A * opacity);
}
