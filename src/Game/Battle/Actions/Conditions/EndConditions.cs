/*
 * Conditions that wait for an action to end, to be running, or for some time to pass. The first
 * ones read the state of linked actions when asked. The timed ones keep a state that moves on
 * through the questions, so when and how often they are asked matters.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class LinkedActionEndCondition : ACondition
{
    [Setting] ABaseAction _linkedAction;

    public override bool IsFilled() => _linkedAction.IsEnd;
}

public sealed class LinkedActionsEndCondition : ACondition
{
    [Setting] ABaseAction[] _linkedActions = [];

    /// <summary>
    /// With no linked actions this holds at once.
    /// </summary>
    public override bool IsFilled() => Array.TrueForAll(_linkedActions, static action => action.IsEnd);
}

public sealed class LinkedActionsRunning : ACondition
{
    [Setting] ABaseAction _linkedAction;

    public override bool IsFilled() => _linkedAction.IsRunning;
}

public sealed class MasterActionEndCondition : ACondition
{
    [Setting] MasterAction _masterAction;

    public override bool IsFilled() => _masterAction.IsEnd;
}

/// <summary>Some time after the last action of the unit has ended, asks whether something is still going on.</summary>
public abstract class ADelayedEndCondition : ACondition
{
    [Setting("Seconds of asking before it looks.")] float _delay = 0.5f;

    float _timer;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        // Each action that ends starts the wait again.
        signalBus.Subscribe<ActionEndSignal>(() => _timer = 0);
    }

    public override bool IsFilled()
    {
        if (_timer >= _delay) return IsOver;
        // Time passes only by being asked, one physics step per question. Two questions in a step
        // would halve the wait.
        _timer += GameTime.StepLength;
        return false;
    }

    protected abstract bool IsOver { get; }
}

/// <summary>The answer comes once, some time after the first question.</summary>
public sealed class EndAfterSecondCondition : ACondition
{
    [Setting("Seconds.")] float _time = 1;

    /// <summary>
    /// Below zero means that nobody has asked yet.
    /// </summary>
    long _askedAt = -1;

    public override bool IsFilled()
    {
        if (_askedAt < 0) _askedAt = World.Time.Step;
        if (World.Time.Step - _askedAt < GameTime.StepsIn(_time)) return false;
        // Forgets the first question, so the one after a true answer starts a new wait.
        ClearData();
        return true;
    }

    public override void ClearData() => _askedAt = -1;
}
