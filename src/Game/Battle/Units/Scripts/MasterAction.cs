namespace Drellix.Game.Battle.Units;

public enum AppearType
{
    /// <summary>One after the other.</summary>
    Sequence,

    /// <summary>All at once.</summary>
    SameTime,
}

/// <summary>One act of a script: it runs its actions for some loops, then reports its end.</summary>
public class MasterAction : Component, IChecked
{
    /// <summary>An endless act whose actions end as soon as they begin goes on in the next frame after so many loops.</summary>
    const int MostLoopsAtOnce = 50;

    [Setting] AppearType appearType;
    [Setting("Below 0 for ever.")] int loopTimes = -1;
    [Setting] ABaseAction[] actions = [];

    SignalBus? _signal;
    int _numberActionsEnded, _loopCounter, _loopsAtOnce;

    /// <summary>Of the last loop. A frame may hold many steps, and an action that ends with each of them is not too fast.</summary>
    (long Frame, long Step) _moment;

    public AppearType AppearType { set => appearType = value; }

    public int LoopTimes { set => loopTimes = value; }

    /// <summary>The action of a sequence that runs now.</summary>
    public int CurrentSequenceIndex { get; private set; }

    /// <summary>All loops are done, or it was disposed.</summary>
    public bool IsEnd { get; private set; }

    public IEnumerable<string> Check()
    {
        if (actions.Length > ActionServices.ACTION_CAPACITY)
            yield return $"it has {actions.Length} actions; an act counts {ActionServices.ACTION_CAPACITY} at most.";
    }

    public void Init(SignalBus signalBus)
    {
        _signal = signalBus;
        for (int i = 0; i < actions.Length; i++) actions[i].Init(i, signalBus);
    }

    public void SubscribeEvents() => _signal?.Subscribe<ActionEndSignal>(OnEndAction);

    public void UnSubscribeEvents() => _signal?.Unsubscribe<ActionEndSignal>(OnEndAction);

    public void Execute()
    {
        CurrentSequenceIndex = 0;
        _numberActionsEnded = 0;
        _loopCounter = 0;
        IsEnd = false;
        StartActions();
    }

    public virtual void Dispose()
    {
        IsEnd = true;
        Pause();
        UnSubscribeEvents();
    }

    /// <summary>Stops its actions. <see cref="Execute"/> begins with the first one again.</summary>
    public void Pause()
    {
        foreach (var action in actions) action.Dispose();
    }

    /// <summary>Jumps within a sequence; a jump back counts as a loop.</summary>
    public void ForceRunAction(int index)
    {
        if (index != CurrentSequenceIndex) ForceRunActionDuplicatable(index);
    }

    /// <summary>The same, but the action that runs now may begin anew.</summary>
    public void ForceRunActionDuplicatable(int index)
    {
        if (appearType != AppearType.Sequence || index < 0 || index >= actions.Length) return;
        actions[CurrentSequenceIndex].Dispose();
        if (index < CurrentSequenceIndex && EndsWithThisLoop()) return;
        if (_numberActionsEnded > 0 && index == actions.Length - 1) _numberActionsEnded--;
        CurrentSequenceIndex = index;
        actions[index].Begin();
    }

    void StartActions()
    {
        if (actions.Length == 0) return;
        if (appearType == AppearType.Sequence) actions[0].Begin();
        else
            foreach (var action in actions) action.Begin();
    }

    /// <summary>Hears of all actions of the actor. Those below its own have higher numbers.</summary>
    void OnEndAction(ActionEndSignal signal)
    {
        // Some actions report their end as they are disposed.
        if (IsEnd) return;
        long id = signal.action.ID;
        if (appearType == AppearType.Sequence && id < _numberActionsEnded) _numberActionsEnded--;
        if (id < 0 || id >= actions.Length) return;
        _numberActionsEnded++;
        if (_numberActionsEnded >= actions.Length) NextLoop();
        else if (appearType == AppearType.Sequence) NextAction();
    }

    void NextAction()
    {
        CurrentSequenceIndex = (CurrentSequenceIndex + 1) % actions.Length;
        actions[CurrentSequenceIndex].Begin();
    }

    void NextLoop()
    {
        if (EndsWithThisLoop()) return;
        CurrentSequenceIndex = 0;
        _numberActionsEnded = 0;
        if (IsTooFast()) StartRoutine(GoOnInNextFrame());
        else StartActions();
    }

    bool EndsWithThisLoop()
    {
        _loopCounter++;
        if (loopTimes < 0 || _loopCounter < loopTimes) return false;
        Dispose();
        _signal!.Fire(new MasterActionEndSignal { masterAction = this });
        return true;
    }

    bool IsTooFast()
    {
        var now = (World.Time.Frame, World.Time.Step);
        if (now != _moment) _loopsAtOnce = 0;
        _moment = now;
        _loopsAtOnce++;
        return _loopsAtOnce >= MostLoopsAtOnce;
    }

    IEnumerator<Wait> GoOnInNextFrame()
    {
        Log.Warning($"The actions of \"{Object.Path}\" end as soon as they begin.");
        yield return Wait.NextPlayedFrame;
        if (!IsEnd) StartActions();
    }
}

public sealed class StartingAction : MasterAction;

public sealed class EndingAction : MasterAction;

public sealed class MasterActionEndSignal
{
    public MasterAction masterAction = null!;
}
