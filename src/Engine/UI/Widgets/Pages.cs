namespace Drellix.Engine.UI.Widgets;

/// <summary>Scrolls from page to page. The pages are the children of its content, in their order.</summary>
public sealed class Pages : Scroll
{
    /// <summary>A faster finger turns the page however short its way was, in canvas units a second.</summary>
    const float Flick = 600;

    const float TurnSeconds = 0.2f;

    int _page;
    float _speed, _notches;
    (Vector2, Vector2) _laidOut;

    public Pages() => Axis = ScrollAxis.Horizontal;

    /// <summary>Number of the page in view. Setting it jumps there at once.</summary>
    [Setting("Page in view, from 0.")]
    public int Page
    {
        get => _page;
        set => Turn(value, 0);
    }

    [Setting("What happens when another page came.")] public Calls OnPage { get; private set; } = new();

    public int PageCount => Content?.ChildCount ?? 0;

    /// <summary>Goes to a page in so many seconds.</summary>
    public void Turn(int page, float seconds = TurnSeconds)
    {
        int before = _page;
        _page = Math.Clamp(page, 0, Math.Max(0, PageCount - 1));
        if (seconds > 0) MoveTo(PlaceOf(_page), seconds);
        else
        {
            StopMoving();
            Offset = PlaceOf(_page);
        }
        if (_page != before) OnPage.Run();
    }

    public override void OnDrag(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        if (World.Time.RealDelta > 0) _speed = (Axis == ScrollAxis.Horizontal ? -pointer.Delta.X : pointer.Delta.Y) / World.Time.RealDelta;
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        base.OnDragEnd(pointer);
        int nearest = _page;
        float best = float.PositiveInfinity;
        for (int i = 0; i < PageCount; i++)
        {
            float away = Vector2.Distance(PlaceOf(i), Offset);
            if (away < best) (best, nearest) = (away, i);
        }
        if (MathF.Abs(_speed) > Flick && !IsFingerAtRest && nearest == _page) nearest += MathF.Sign(_speed);
        _speed = 0;
        Turn(nearest);
    }

    /// <summary>A notch turns a page; fine wheels and pads send parts of one.</summary>
    protected override void Roll(Vector2 notches)
    {
        _notches += notches.X + notches.Y;
        int pages = (int)_notches;
        _notches -= pages;
        if (pages != 0) Turn(_page + pages);
    }

    /// <summary>It may have been hidden halfway between two pages.</summary>
    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        _laidOut = default;
    }

    protected internal override void Arrange()
    {
        base.Arrange();
        // Its place is only known once the pages have theirs.
        var sizes = (ContentSize, Viewport.Size);
        if (sizes == _laidOut || IsMoving) return;
        _laidOut = sizes;
        Offset = PlaceOf(_page);
    }

    /// <summary>The offset that shows a page in the middle.</summary>
    Vector2 PlaceOf(int page)
    {
        if (Content is not { } content || page >= content.ChildCount || content.ChildList[page] is not UIRect node) return Offset;
        Area area = node.AreaIn(content), all = content.Area;
        var middle = new Vector2(area.Centre.X - all.Min.X, all.Max.Y - area.Centre.Y);
        return Vector2.Clamp((middle - Viewport.Size / 2) * AxisMask, Vector2.Zero, Range);
    }
}
