namespace Drellix.Game.Battle.Units;

/// <summary>
/// Runs an actor's script: a starting act, then one of several looping acts, its phases, and at last an ending act. From one
/// act to the next it takes a frame.
/// </summary>
[Partner]
public sealed partial class ActsControl : Component
{
    [Setting] MasterAction? startingAction;
    [Setting("The phases, beginning with the first.", Required = true)] MasterAction[] loopingActions = [];
    [Setting] MasterAction? endingAction;
    [Inject] readonly SignalBus _signal;

    bool _initialized;

    /// <summary>The starting act is over. A death, or <see cref="ResetStartEnded"/>, makes the next life begin with it again.</summary>
    bool _startEnded;

    /// <summary>The phase is over as well. Only the ending act may still run.</summary>
    bool _loopEnded;

    /// <summary>All acts are over.</summary>
    bool _isEnded;

    /// <summary>Its owner has begun it and not stopped it.</summary>
    bool _hasBegun;

    /// <summary>It may not begin, though its owner asks.</summary>
    bool _forceStopped;

    bool _pause;

    /// <summary>An act was to begin during the pause, and does so as that ends.</summary>
    bool _isDue;

    /// <summary>Each time the whole script is over.</summary>
    public event Action? Ended;

    public bool IsEnded
    {
        get => _isEnded;
        private set
        {
            if (_isEnded == value) return;
            _isEnded = value;
            if (value) Ended?.Invoke();
        }
    }

    /// <summary>It can run.</summary>
    public bool Valid => _initialized && !_loopEnded && !_forceStopped;

    bool IsStarting => startingAction is not null && !_startEnded;

    /// <summary>It is the turn of a phase, whether it runs or rests.</summary>
    bool IsInPhase => !IsStarting && !_loopEnded;

    /// <summary>Once, when its owner starts.</summary>
    public void Init()
    {
        startingAction?.LoopTimes = 1;
        startingAction?.Init(_signal);
        foreach (var phase in loopingActions) phase.Init(_signal);
        endingAction?.LoopTimes = 1;
        endingAction?.Init(_signal);
        _initialized = true;
    }

    /// <summary>The actor comes back from its pool.</summary>
    public void Reload()
    {
        if (!_initialized) return;
        IsEnded = false;
        _loopEnded = false;
        _forceStopped = false;
        _pause = false;
        _isDue = false;
    }

    /// <summary>Starts the script, or goes on with the act in which it was stopped. One that is paused begins as it is resumed.</summary>
    public void Begin()
    {
        IsEnded = false;
        _hasBegun = true;
        _signal.Subscribe<MasterActionEndSignal>(OnEndMasterAction);
        RunNext();
    }

    public void Stop()
    {
        _hasBegun = false;
        _isDue = false;
        startingAction?.Dispose();
        Phase.Dispose();
        endingAction?.Dispose();
        _signal.Unsubscribe<MasterActionEndSignal>(OnEndMasterAction);
        StopRoutines();
    }

    /// <summary>It stays stopped until <see cref="Reload"/> or <see cref="ForceBegin"/>.</summary>
    public void ForceStop()
    {
        _forceStopped = true;
        Stop();
    }

    /// <summary>Allows a script that was stopped by force to <see cref="Begin"/>.</summary>
    public void ForceBegin() => _forceStopped = false;

    /// <summary>Allows a script whose phase is over to <see cref="Begin"/> with it again.</summary>
    public void Rewind() => _loopEnded = false;

    public void Pause()
    {
        if (_pause || IsEnded) return;
        _pause = true;
        if (!_loopEnded) Phase.Pause();
    }

    /// <summary>The phase begins anew, if anybody has begun it.</summary>
    public void Resume()
    {
        if (!_pause) return;
        _pause = false;
        if (_isDue) RunNext();
        else if (IsInPhase && (_hasBegun || _isLed)) Phase.Execute();
    }

    /// <summary>Goes to the ending act at once. Without one the script is over.</summary>
    public void ForceTakeEndAction()
    {
        _startEnded = false;
        startingAction?.Dispose();
        Phase.Dispose();
        bool wasOver = _loopEnded;
        _loopEnded = true;
        _isDue = false;
        if (endingAction is null) IsEnded = true;
        else if (!wasOver) Run(endingAction);
    }

    /// <summary>The next life begins with the starting act.</summary>
    public void ResetStartEnded() => _startEnded = false;

    /// <summary>Runs all actions of the starting act at once. The phase waits for <see cref="Begin"/>.</summary>
    public void RunStartingActionOnly()
    {
        if (IsStarting)
        {
            startingAction!.AppearType = AppearType.SameTime;
            startingAction.Execute();
        }
        _startEnded = true;
    }

    protected override void OnDisabled()
    {
        if (!_initialized) return;
        _loopEnded = false;
        Stop();
    }

    /// <summary>The starting act, or the phase. Nothing begins while the script is paused.</summary>
    void RunNext()
    {
        _isDue = _pause;
        if (!_pause) Run(IsStarting ? startingAction! : Phase);
    }

    static void Run(MasterAction act)
    {
        act.SubscribeEvents();
        act.Execute();
    }

    void OnEndMasterAction(MasterActionEndSignal signal) => StartRoutine(GoOnAfter(signal.masterAction));

    /// <summary>The actor may have died, or gone to another phase, while the frame passed.</summary>
    IEnumerator<Wait> GoOnAfter(MasterAction act)
    {
        yield return Wait.NextPlayedFrame;
        if (act == endingAction) IsEnded = true;
        if (_loopEnded) yield break;
        if (act == startingAction)
        {
            _startEnded = true;
            RunNext();
        }
        else if (act == Phase)
        {
            _loopEnded = true;
            if (endingAction is null) IsEnded = true;
            else Run(endingAction);
        }
    }
}
