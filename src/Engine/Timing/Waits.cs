namespace Drellix.Engine.Timing;

/// <summary>Who goes on when a wait is over.</summary>
interface IWaiter
{
    /// <summary>False once nobody waits any more; the entry is then dropped.</summary>
    bool IsWaiting { get; }

    /// <summary>Grows with each new beginning of one that is used again; waits of former turns are dropped.</summary>
    int Turn => 0;

    /// <inheritdoc cref="Component.IsOnField"/>
    bool IsOnField => false;

    /// <param name="due">When the wait was due on its clock, so that rhythms carry their overshoot.</param>
    void Resume(double due, Exception? error);

    /// <summary>The entry was dropped, since nobody waited any more.</summary>
    void Drop()
    {
    }
}

/// <summary>All pending waits, one list for each phase in which they can end.</summary>
sealed class Waits
{
    struct Entry
    {
        public Wait Wait;
        public IWaiter Waiter;
        public double Due;
        public long Joined;
        public int Turn;
    }

    sealed class Row
    {
        public Entry[] Items = new Entry[16];
        public int Count;
    }

    readonly GameTime _time;
    readonly Row _frame = new(), _late = new(), _end = new(), _step = new();

    public Waits(GameTime time, Loop loop)
    {
        _time = time;
        loop.During(FramePhase.Waits, () => Run(_frame));
        loop.During(FramePhase.LateWaits, () => Run(_late));
        loop.During(FramePhase.End, () => Run(_end));
        loop.During(StepPhase.Waits, () => Run(_step));
    }

    /// <summary>Records of work that was put off and is done.</summary>
    public Stack<LaterWork> SpareWork { get; } = [];

    /// <param name="since">When the time starts to count; the present unless a former wait overshot.</param>
    public void Add(in Wait wait, IWaiter waiter, double? since = null)
    {
        var row = wait.Kind switch
        {
            WaitKind.Late => _late,
            WaitKind.End => _end,
            WaitKind.Step or WaitKind.StepSeconds => _step,
            _ => _frame,
        };
        if (row.Count == row.Items.Length) Array.Resize(ref row.Items, row.Count * 2);
        row.Items[row.Count++] = new Entry
        {
            Wait = wait,
            Waiter = waiter,
            Due = (since ?? Now(wait.Kind)) + wait.Amount,
            Joined = row == _step ? _time.Step : _time.Frame,
            Turn = waiter.Turn,
        };
    }

    double Now(WaitKind kind) => kind switch
    {
        WaitKind.Frames => _time.Frame,
        WaitKind.PlayedFrames => _time.PlayedFrames,
        WaitKind.RealSeconds => _time.ExactRealNow,
        WaitKind.StepSeconds => _time.ExactStepNow,
        _ => _time.IsInStep ? _time.ExactStepNow : _time.ExactNow,
    };

    void Run(Row row)
    {
        int end = row.Count, kept = 0;
        long pass = row == _step ? _time.Step : _time.Frame;
        for (int i = 0; i < end; i++)
        {
            var entry = row.Items[i];
            if (!entry.Waiter.IsWaiting || entry.Turn != entry.Waiter.Turn)
            {
                entry.Waiter.Drop();
                continue;
            }
            Exception? error = null;
            bool isOver;
            try
            {
                isOver = IsOver(entry, pass, ref error);
            }
            catch (Exception thrown)
            {
                (isOver, error) = (true, thrown);
            }
            if (isOver) entry.Waiter.Resume(entry.Due, error);
            else row.Items[kept++] = entry;
        }
        for (int i = end; i < row.Count; i++) row.Items[kept++] = row.Items[i];
        Array.Clear(row.Items, kept, row.Count - kept);
        row.Count = kept;
    }

    bool IsOver(in Entry entry, long pass, ref Exception? error)
    {
        // What has come about just before a pause is noticed after it, as in a battle without one.
        bool isResting = _time.IsStill && entry.Waiter.IsOnField;
        switch (entry.Wait.Kind)
        {
            case WaitKind.Frames:
                return _time.Frame >= entry.Due;
            case WaitKind.PlayedFrames:
                return _time.PlayedFrames >= entry.Due;
            case WaitKind.Seconds:
                return entry.Joined != pass && !_time.IsStill && _time.ExactNow >= entry.Due - 1e-6;
            case WaitKind.RealSeconds:
                return entry.Joined != pass && _time.ExactRealNow >= entry.Due - 1e-6;
            case WaitKind.StepSeconds:
                return entry.Joined != pass && _time.ExactStepNow >= entry.Due - 1e-6;
            case WaitKind.Step:
                return true;
            case WaitKind.End:
                return true;
            case WaitKind.For or WaitKind.Until or WaitKind.Late when isResting:
                return false;
            case WaitKind.For:
                var flow = (IFlow)entry.Wait.Target!;
                error = flow.Error;
                return flow.IsDone || error is not null;
            default:
                return ((Func<bool>)entry.Wait.Target!)();
        }
    }
}
