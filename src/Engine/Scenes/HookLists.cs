namespace Drellix.Engine.Scenes;

/// <summary>Where a component stands in the lists of its hooks; -1 when it is in none.</summary>
struct HookSlots
{
    int _step, _frame, _late;

    public int this[Hook hook]
    {
        readonly get => (hook switch { Hook.Step => _step, Hook.Frame => _frame, _ => _late }) - 1;
        set
        {
            if (hook == Hook.Step) _step = value + 1;
            else if (hook == Hook.Frame) _frame = value + 1;
            else _late = value + 1;
        }
    }
}

/// <summary>
/// The components that are on, in the order of their classes, then of their joining. What joins during a pass is called
/// from the next pass on; what leaves, no more.
/// </summary>
sealed class HookLists(GameTime time)
{
    readonly HookPass _step = new(Hook.Step, time, static component => component.OnStep());
    readonly HookPass _frame = new(Hook.Frame, time, static component => component.OnFrame());
    readonly HookPass _late = new(Hook.Late, time, static component => component.OnLate());
    List<Component> _starting = [], _startingNow = [];

    public void Add(Component component)
    {
        var kind = component.Kind;
        if (!component.IsStarted && kind.Has(Hook.Started)) _starting.Add(component);
        if (kind.Has(Hook.Step)) _step.Add(component);
        if (kind.Has(Hook.Frame)) _frame.Add(component);
        if (kind.Has(Hook.Late)) _late.Add(component);
    }

    public void Remove(Component component)
    {
        _step.Remove(component);
        _frame.Remove(component);
        _late.Remove(component);
    }

    public void Step()
    {
        Start();
        _step.Run();
    }

    public void Frame()
    {
        Start();
        _frame.Run();
    }

    public void Late() => _late.Run();

    void Start()
    {
        if (_starting.Count == 0) return;
        (_starting, _startingNow) = (_startingNow, _starting);
        ByOrder.Sort(_startingNow);
        foreach (var component in _startingNow)
        {
            if (!component.IsOn) continue;
            if (component.MayStart(time)) component.Start();
            else _starting.Add(component);
        }
        _startingNow.Clear();
    }
}

/// <summary>One list for each class order, lowest first.</summary>
sealed class HookPass(Hook hook, GameTime time, Action<Component> call)
{
    sealed class Row(int order)
    {
        public readonly int Order = order;
        public Component?[] Items = new Component?[16];
        public int Count, Holes;
    }

    readonly List<Row> _rows = [];
    readonly List<(Row Row, int End)> _pass = [];
    bool _isRunning;

    public void Add(Component component)
    {
        var row = RowOf(component.Kind.Order);
        if (row.Count == row.Items.Length)
        {
            if (!_isRunning && row.Holes > row.Count / 4) Close(row);
            else Array.Resize(ref row.Items, row.Count * 2);
        }
        component.Slots[hook] = row.Count;
        row.Items[row.Count++] = component;
    }

    public void Remove(Component component)
    {
        int slot = component.Slots[hook];
        if (slot < 0) return;
        component.Slots[hook] = -1;
        var row = RowOf(component.Kind.Order);
        row.Items[slot] = null;
        row.Holes++;
    }

    public void Run()
    {
        _isRunning = true;
        // Rows and their ends are taken first, so that nothing that joins during the pass is called in it.
        _pass.Clear();
        foreach (var row in _rows) _pass.Add((row, row.Count));
        foreach (var (row, end) in _pass)
        {
            for (int i = 0; i < end; i++)
            {
                var component = row.Items[i];
                if (component is null || component.IsGone || !component.MayStart(time)) continue;
                // Most have started before the pass; those that came just then, or during this frame, do so now.
                component.Start();
                try
                {
                    call(component);
                }
                catch (Exception error)
                {
                    Log.Error(error, component);
                }
            }
        }
        _isRunning = false;
        foreach (var row in _rows)
            if (row.Holes > 0) Close(row);
    }

    Row RowOf(int order)
    {
        int at = 0;
        while (at < _rows.Count && _rows[at].Order < order) at++;
        if (at < _rows.Count && _rows[at].Order == order) return _rows[at];
        var row = new Row(order);
        _rows.Insert(at, row);
        return row;
    }

    void Close(Row row)
    {
        int kept = 0;
        for (int i = 0; i < row.Count; i++)
        {
            if (row.Items[i] is not { } component) continue;
            component.Slots[hook] = kept;
            row.Items[kept++] = component;
        }
        Array.Clear(row.Items, kept, row.Count - kept);
        row.Count = kept;
        row.Holes = 0;
    }
}

static class ByOrder
{
    /// <summary>Keeps the order of equals and allocates nothing; lists come nearly sorted.</summary>
    public static void Sort(List<Component> components)
    {
        for (int i = 1; i < components.Count; i++)
        {
            var component = components[i];
            int order = component.Kind.Order, at = i - 1;
            if (components[at].Kind.Order <= order) continue;
            while (at >= 0 && components[at].Kind.Order > order)
            {
                components[at + 1] = components[at];
                at--;
            }
            components[at + 1] = component;
        }
    }
}
