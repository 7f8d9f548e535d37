namespace Drellix.Engine.Input;

/// <summary>One finger, or the mouse, and who receives what it does. One tap has one receiver.</summary>
sealed class PointerInput(World world, int id)
{
    /// <summary>A finger that moves less still taps, in canvas units.</summary>
    const float DragFrom = 16;

    /// <summary>Half the side of the area in which a small control is felt.</summary>
    const float Reach = 48;

    readonly List<Hit> _hits = [];
    IPointerUp? _pressed;
    IPointerClick? _clicked;
    IPointerDrag? _dragged;
    Press _press;
    int _touch;
    bool _isTaken;

    public PointerEvent Event { get; } = new() { Id = id };

    public ref Press Press => ref _press;

    public Vector2 Position => Event.Position;

    public bool IsOverUI { get; private set; }

    public void Move(Vector2 to)
    {
        var way = to - Event.Position;
        if (way == default) return;
        Event.Position = to;
        if (!_press.IsHeld)
        {
            IsOverUI = FindTarget() is not null;
            return;
        }
        Event.Delta = way;
        if (!Event.IsDragging)
        {
            if (Vector2.Distance(to, Event.Start) < DragFrom) return;
            BeginDrag();
        }
        if (_dragged.IsAlive()) Call(_dragged, static (one, pointer) => one.OnDrag(pointer));
    }

    public void Down(Vector2 at)
    {
        Move(at);
        if (_press.IsHeld) return;
        _press.Set(true, world.Time.Frame);
        _touch = ++world.Input.Touches;
        (Event.Start, Event.Delta, Event.IsDragging) = (at, default, false);
        var target = FindTarget();
        IsOverUI = target is not null;
        Event.Target = target?.Object ?? TapBox.Find(world, at)?.Object;
        _clicked = Event.Target is { } hit ? Above<IPointerClick>(hit) : null;
        world.Input.Taps.Begin(at, _clicked);
        if (Event.Target is not { } touched) return;
        _dragged = Above<IPointerDrag>(touched);
        var down = Above<IPointerDown>(touched);
        _pressed = down as IPointerUp ?? Above<IPointerUp>(touched);
        if (_dragged is not null) Call(_dragged, static (one, pointer) => one.OnDragPossible(pointer));
        if (down is not null) Call(down, static (one, pointer) => one.OnPointerDown(pointer));
    }

    public void Up(Vector2 at)
    {
        Move(at);
        if (!_press.IsHeld) return;
        _press.Set(false, world.Time.Frame);
        world.Input.Taps.End();
        Event.Delta = default;
        var (pressed, clicked, dragged) = (_pressed, _clicked, _dragged);
        (_pressed, _clicked, _dragged) = (null, null, null);
        if (pressed.IsAlive()) Call(pressed, static (one, pointer) => one.OnPointerUp(pointer));
        if (clicked.IsAlive() && IsMeant(clicked) && IsStillOver(clicked))
        {
            world.Input.TouchesBeforeTap = world.Input.Touches;
            Call(clicked, static (one, pointer) => one.OnPointerClick(pointer));
        }
        if (Event.IsDragging && dragged.IsAlive()) Call(dragged, static (one, pointer) => one.OnDragEnd(pointer));
        Event.IsDragging = false;
    }

    public void Turn(Vector2 wheel)
    {
        var receiver = FindTarget() is { } target ? Above<IWheel>(target.Object) : null;
        while (receiver is not null && !receiver.OnWheel(wheel, Event))
            receiver = ((Component)receiver).Transform.Parent is { } parent ? Above<IWheel>(parent.Object) : null;
    }

    void BeginDrag()
    {
        Event.IsDragging = true;
        while (_dragged.IsAlive())
        {
            _isTaken = false;
            Call(_dragged, (_, pointer) => _isTaken = _dragged.OnDragBegin(pointer));
            if (_isTaken) break;
            _dragged = ((Component)_dragged).Transform.Parent is { } parent ? Above<IPointerDrag>(parent.Object) : null;
        }
        // A control that drags itself, such as a slider, goes on being pressed.
        if (_dragged is null || ReferenceEquals(_dragged, _pressed)) return;
        var pressed = _pressed;
        (_pressed, _clicked) = (null, null);
        if (pressed.IsAlive()) Call(pressed, static (one, pointer) => one.OnPointerUp(pointer));
    }

    /// <summary>
    /// For what the player saw: since the finger went down the page has not turned, the control has not come anew for something else, and no other finger
    /// has changed it.
    /// </summary>
    bool IsMeant(IPointerClick clicked) => _press.Began > Math.Max(((Component)clicked).OnSince, world.Input.Turned)
        && !(world.Input.TakesTurns && _touch <= world.Input.TouchesBeforeTap);

    bool IsStillOver(IPointerClick clicked)
    {
        var over = FindTarget()?.Object ?? TapBox.Find(world, Event.Position)?.Object;
        return over is not null && ReferenceEquals(Above<IPointerClick>(over), clicked);
    }

    /// <summary>The topmost node, or else a small control whose reach the finger touches.</summary>
    UIRect? FindTarget()
    {
        _hits.Clear();
        world.UI.Find(Event.OnCanvas, Reach, _hits);
        UIRect? near = null;
        foreach (var hit in _hits)
        {
            if (!hit.IsExact)
            {
                if (hit.Node.Object.Get<IPointerClick>() is not null) near ??= hit.Node;
                continue;
            }
            // A neighbour that is really touched wins over the reach of a small control; the ground below it does not.
            return near is not null && (near.IsBelow(hit.Node) || Above<IPointerClick>(hit.Node.Object) is null) ? near : hit.Node;
        }
        return near;
    }

    static T? Above<T>(SceneObject from) where T : class
    {
        for (var at = from.Transform; at is not null; at = at.Parent)
        {
            var components = at.Object.Components;
            for (int i = 0; i < components.Count; i++)
                if (components[i] is T found && components[i].IsOn) return found;
        }
        return null;
    }

    void Call<T>(T receiver, Action<T, PointerEvent> call)
    {
        try
        {
            call(receiver, Event);
        }
        catch (Exception error)
        {
            Log.Error(error, receiver);
        }
    }
}
