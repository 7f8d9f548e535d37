namespace Drellix.Game.Battle.Units;

/// <summary>
/// One action of an actor's script. It owns its time: from <see cref="Execute"/> on <see cref="Step"/> runs in each physics
/// step, and what it puts off with <see cref="After"/> or begins as a routine ends with it. It reports its end by
/// <see cref="End"/> alone; an action that never does so holds up the script.
/// </summary>
public abstract class ABaseAction : Component
{
    [Setting("Seconds before it starts.")] float delayStart;
    [Setting("Seconds from its end to the next action.")] float delayEnd;

    readonly ActionEndSignal _endSignal = new();
    readonly List<PutOff> _later = [];
    readonly Action _execute, _report;
    protected SignalBus _signal;
    int _runs;
    bool _isStepping;

    protected ABaseAction()
    {
        _endSignal.action = this;
        _execute = Execute;
        _report = Report;
    }

    /// <summary>Tells the actions of one actor apart. Children count on from the number of their parent.</summary>
    public long ID { get; private set; }

    /// <summary>It has ended, or was disposed.</summary>
    public bool IsEnd { get; private set; }

    public bool IsRunning { get; private set; }

    /// <summary>As its content has it, it never ends by itself.</summary>
    public virtual bool IsEndless => false;

    /// <summary>Once, before the first run.</summary>
    public virtual void Init(long id, SignalBus signalBus)
    {
        ID = id;
        _signal = signalBus;
        if (signalBus.IsDeclared<PlayerTransChangeSignal>()) signalBus.Subscribe<PlayerTransChangeSignal>(OnPlayerTransChange);
    }

    /// <summary>Starts it as a parent does: after its delay.</summary>
    public void Begin() => After(delayStart, _execute);

    /// <summary>An action begins its own work after this one's.</summary>
    public virtual void Execute()
    {
        _runs++;
        IsEnd = false;
        IsRunning = true;
        _isStepping = true;
    }

    /// <summary>Stops the work and reports the end, at once or after the delay.</summary>
    public virtual void End()
    {
        StopWork();
        _later.Clear();
        After(delayEnd, _report);
    }

    /// <summary>Stops the work in silence. It may start again.</summary>
    public virtual void Dispose()
    {
        StopWork();
        _later.Clear();
        IsEnd = true;
        IsRunning = false;
    }

    /// <summary>For those that can be cut short.</summary>
    public virtual void ForceEndDispose()
    {
    }

    /// <summary>Does something later, unless the action is disposed before.</summary>
    /// <param name="seconds">Counted in physics steps; 0 or less does it at once.</param>
    public void After(float seconds, Action work)
    {
        if (seconds <= 0) work();
        else _later.Add(new PutOff(World.Time.Step + GameTime.StepsIn(seconds), work));
    }

    /// <summary>Each physics step of a run.</summary>
    protected virtual void Step()
    {
    }

    /// <summary>Once for each run, however it ends: undo here what the run has changed.</summary>
    protected virtual void OnStopped()
    {
    }

    /// <summary>Something else stands for the player from now on.</summary>
    protected virtual void OnPlayerTransChange()
    {
    }

    protected override void OnStep()
    {
        if (_later.Count > 0) DoWhatIsDue();
        if (_isStepping) Step();
    }

    void DoWhatIsDue()
    {
        for (int i = 0; i < _later.Count; i++)
        {
            var (step, work) = _later[i];
            if (step > World.Time.Step) continue;
            _later.RemoveAt(i--);
            work();
        }
    }

    void StopWork()
    {
        if (_isStepping)
        {
            _isStepping = false;
            OnStopped();
        }
        if (IsRunning) StopRoutines();
    }

    /// <summary>Whoever hears of the end may start it again at once.</summary>
    void Report()
    {
        int run = _runs;
        _signal.Fire(_endSignal);
        if (run != _runs) return;
        IsEnd = true;
        IsRunning = false;
    }

    readonly record struct PutOff(long Step, Action Work);
}

/// <summary>An action without conditions.</summary>
public abstract class ANormalAction : ABaseAction;

public sealed class ActionEndSignal
{
    public ABaseAction action = null!;
}
