namespace Drellix.Engine.Timing;

/// <summary>
/// A flow that belongs to a component and ends with its object's activity. It runs at once up to its first wait.
/// For work that must go on while its object is hidden, write a task instead.
/// </summary>
public sealed class Routine : IFlow, IWaiter
{
    readonly World _world;
    readonly IEnumerable<Wait>? _plan;
    IEnumerator<Wait>? _steps;
    WaitKind _lastKind = WaitKind.Frames;
    int _turn;
    bool _isMoving, _startsAgain;

    internal Routine(World world, Component owner, IEnumerator<Wait> steps)
    {
        (_world, Owner, _steps) = (world, owner, steps);
    }

    /// <param name="plan">What each start runs from its beginning.</param>
    internal Routine(World world, Component owner, IEnumerable<Wait> plan)
    {
        (_world, Owner, _plan) = (world, owner, plan);
    }

    public Component Owner { get; }

    public bool IsDone => _steps is null;

    public Exception? Error { get; private set; }

    bool IWaiter.IsWaiting => _steps is not null && !Owner.IsGone;

    int IWaiter.Turn => _turn;

    bool IWaiter.IsOnField => Owner.IsOnField;

    /// <summary>Runs a prepared routine from its beginning; a run that still goes on ends.</summary>
    public void Start()
    {
        if (_plan is null) throw new InvalidOperationException("Only a prepared routine starts again.");
        if (_isMoving)
        {
            _startsAgain = true;
            return;
        }
        Stop();
        Error = null;
        _turn++;
        _lastKind = WaitKind.Frames;
        // The compiler's iterators give themselves once more when their last run was disposed.
        _steps = _plan.GetEnumerator();
        _world.Routines.Begin(this);
    }

    public void Stop()
    {
        _startsAgain = false;
        if (_steps is null) return;
        var steps = _steps;
        _steps = null;
        _world.Routines.Forget(this);
        Guard.Run(steps, static one => one.Dispose());
    }

    void IWaiter.Resume(double due, Exception? error)
    {
        if (error is not null) Fail(error);
        else Run(due);
    }

    internal void Run(double? due)
    {
        while (_steps is { } steps)
        {
            bool goesOn;
            try
            {
                _isMoving = true;
                goesOn = steps.MoveNext();
            }
            catch (Exception error)
            {
                _isMoving = false;
                Fail(error);
                return;
            }
            _isMoving = false;
            if (_startsAgain)
            {
                Start();
                return;
            }
            if (!goesOn) Stop();
            if (_steps is null) return;
            var wait = steps.Current;
            if (wait.IsOver) continue;
            bool isTimed = wait.Kind is WaitKind.Seconds or WaitKind.RealSeconds or WaitKind.StepSeconds;
            _world.Waits.Add(wait, this, isTimed && wait.Kind == _lastKind ? due : null);
            _lastKind = wait.Kind;
            return;
        }
    }

    void Fail(Exception error)
    {
        Error = error;
        Log.Error(error, Owner);
        Stop();
    }
}

/// <summary>The running routines of a world.</summary>
sealed class Routines(World world)
{
    readonly List<Routine> _running = [];

    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(world, owner, steps);
        Begin(routine);
        return routine;
    }

    public void Begin(Routine routine)
    {
        var owner = routine.Owner;
        if (owner.IsGone || !owner.Object.IsActive)
        {
            Log.Warning($"{owner} is not active, so its routine does not start.");
            routine.Stop();
            return;
        }
        _running.Add(routine);
        owner.RoutineCount++;
        routine.Run(null);
    }

    public void StopAll(Component owner)
    {
        if (owner.RoutineCount == 0) return;
        // The end of one may end others.
        for (int i = _running.Count - 1; i >= 0; i = Math.Min(i, _running.Count) - 1)
            if (_running[i].Owner == owner) _running[i].Stop();
    }

    public void Forget(Routine routine)
    {
        if (_running.Remove(routine)) routine.Owner.RoutineCount--;
    }
}
