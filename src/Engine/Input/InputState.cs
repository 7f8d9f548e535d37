namespace Drellix.Engine.Input;

/// <summary>
/// Pointers and keys. The host, a script or a test reports what happens as plain data, in any phase; it takes effect at the
/// start of the next frame, in the order in which it came.
/// </summary>
public sealed class InputState
{
    enum Kind { Move, Down, Up, KeyDown, KeyUp, Type, Wheel }

    readonly record struct Report(Kind Kind, Vector2 Place = default, int Number = 0);

    const int PointerCount = 2;

    readonly World _world;
    readonly Queue<Report> _reports = new();
    readonly PointerInput[] _pointers = new PointerInput[PointerCount];
    readonly Press[] _keys = new Press[Enum.GetValues<Key>().Length];
    ITyping? _focus;
    float _touchedAt;

    internal InputState(World world)
    {
        _world = world;
        Taps = new TapRow(world.Time);
        for (int i = 0; i < PointerCount; i++) _pointers[i] = new PointerInput(world, i);
        world.Loop.During(FramePhase.Input, Run);
        world.Loop.During(StepPhase.Waits, EndStep);
    }

    /// <summary>The back key was let go.</summary>
    public event Action? Back;

    /// <summary>Switches the back key off for everybody, for instance in a cut scene.</summary>
    public bool IsBackOn { get; set; } = true;

    /// <summary>False swallows taps and keys, for instance while a scene changes.</summary>
    public bool IsOn { get; set; } = true;

    /// <summary>
    /// One tap at a time: whatever else is held while a control is tapped does nothing any more, since it may have come to cost something else. In a
    /// battle all fingers count.
    /// </summary>
    public bool TakesTurns { get; set; }

    /// <summary>In canvas units from the lower left corner of the screen, y up.</summary>
    public Vector2 PointerPosition => _pointers[0].Position;

    public bool IsPointerHeld => _pointers[0].Press.IsHeld;

    /// <summary>By any finger.</summary>
    public bool IsTouched => Array.Exists(_pointers, static pointer => pointer.Press.IsHeld);

    /// <summary>Seconds of real time since the player has last done anything but move the pointer.</summary>
    public float RestsFor => IsTouched ? 0 : _world.Time.RealNow - _touchedAt;

    public bool PointerWentDown => _pointers[0].Press.WentDown(_world.Time);

    public bool IsPointerOverUI => _pointers[0].IsOverUI;

    /// <summary>What the taps of all fingers were meant for.</summary>
    public TapRow Taps { get; }

    /// <summary>Turn of the wheel in this frame; positive is away from the player.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Arrows or WASD, each part -1, 0 or 1.</summary>
    public Vector2 Axes => new(
        Side(Key.Right, Key.D) - Side(Key.Left, Key.A),
        Side(Key.Up, Key.W) - Side(Key.Down, Key.S));

    /// <summary>Takes typed letters; the game's keys rest meanwhile.</summary>
    public ITyping? Focus
    {
        get => _focus.Alive();
        set
        {
            var before = Focus;
            if (ReferenceEquals(before, value)) return;
            _focus = value;
            before?.OnFocusChanged(false);
            value?.OnFocusChanged(true);
        }
    }

    /// <summary>Whether a tap that begins now is meant for what is there.</summary>
    public bool IsPageSeen => _world.Time.Frame >= Turned;

    internal List<TapBox> TapBoxes { get; } = [];

    /// <summary>Last frame in which fingers still mean the page before.</summary>
    internal long Turned { get; private set; }

    /// <summary>How often a finger has gone down so far.</summary>
    internal int Touches { get; set; }

    /// <summary>How many of these were before the last tap.</summary>
    internal int TouchesBeforeTap { get; set; }

    public bool IsHeld(Key key) => Focus is null && _keys[(int)key].IsHeld;

    /// <summary>In this frame; inside a physics step, since the step before.</summary>
    public bool WentDown(Key key) => Focus is null && _keys[(int)key].WentDown(_world.Time);

    public void MovePointer(Vector2 to, int pointer = 0) => _reports.Enqueue(new Report(Kind.Move, to, pointer));

    public void PressPointer(Vector2 at, int pointer = 0) => _reports.Enqueue(new Report(Kind.Down, at, pointer));

    public void ReleasePointer(Vector2 at, int pointer = 0) => _reports.Enqueue(new Report(Kind.Up, at, pointer));

    public void PressKey(Key key) => _reports.Enqueue(new Report(Kind.KeyDown, default, (int)key));

    public void ReleaseKey(Key key) => _reports.Enqueue(new Report(Kind.KeyUp, default, (int)key));

    public void Type(char letter) => _reports.Enqueue(new Report(Kind.Type, default, letter));

    public void TurnWheel(Vector2 turn) => _reports.Enqueue(new Report(Kind.Wheel, turn));

    /// <summary>
    /// Other things come to lie under the fingers, as when a screen opens or closes. Taps that began before the player can see them do nothing. What lies
    /// around a new popup follows a frame later.
    /// </summary>
    public void TurnPage() => Turned = _world.Time.Frame + 1;

    void Run()
    {
        Wheel = default;
        for (int left = _reports.Count; left > 0; left--) Take(_reports.Dequeue());
    }

    void Take(in Report report)
    {
        long frame = _world.Time.Frame;
        if (report.Kind != Kind.Move) _touchedAt = _world.Time.RealNow;
        // What ends always counts, so that nothing stays pressed for ever.
        if (!IsOn && report.Kind is not (Kind.Move or Kind.Up or Kind.KeyUp)) return;
        switch (report.Kind)
        {
            case Kind.Move: _pointers[report.Number].Move(report.Place); break;
            case Kind.Down: Touch(_pointers[report.Number], report.Place); break;
            case Kind.Up: _pointers[report.Number].Up(report.Place); break;
            case Kind.KeyDown:
                _keys[report.Number].Set(true, frame);
                Focus?.OnKey((Key)report.Number);
                break;
            case Kind.KeyUp: Release((Key)report.Number, frame); break;
            case Kind.Type: Focus?.OnTyped((char)report.Number); break;
            case Kind.Wheel:
                Wheel += report.Place;
                _pointers[0].Turn(report.Place);
                break;
        }
    }

    /// <summary>A tap beside the focused field ends the typing.</summary>
    void Touch(PointerInput pointer, Vector2 at)
    {
        var before = Focus;
        pointer.Down(at);
        if (before is Component field && ReferenceEquals(Focus, before) && pointer.Event.Target != field.Object) Focus = null;
    }

    void Release(Key key, long frame)
    {
        bool wasHeld = _keys[(int)key].IsHeld;
        _keys[(int)key].Set(false, frame);
        if (key != Key.Escape || !wasHeld || !IsOn) return;
        if (Focus is not null) Focus = null;
        else if (IsBackOn && Turned <= frame) Back?.Invoke();
    }

    void EndStep()
    {
        for (int i = 0; i < _keys.Length; i++) _keys[i].EndStep();
        foreach (var pointer in _pointers) pointer.Press.EndStep();
    }

    int Side(Key arrow, Key letter) => IsHeld(arrow) || IsHeld(letter) ? 1 : 0;
}
