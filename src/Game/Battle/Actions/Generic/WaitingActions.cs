/*
 * Three ways to hold a script: without end, for a set time, or until a condition is filled. The
 * last asks in each step, and Init must first hand its condition the signal bus.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>Never ends: it holds its step until somebody moves the act on.</summary>
public sealed class EmptyAction : ABaseAction;

public sealed class WaitAction : ANormalAction
{
    [Setting("Seconds.")] public float timeToWait = 5;

    public override void Execute()
    {
        base.Execute();
        After(timeToWait, End);
    }
}

public sealed class WaitConditionAction : ANormalAction
{
    [Setting] ACondition _endCondition;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _endCondition.Init(signalBus);
    }

    protected override void Step()
    {
        if (_endCondition.IsFilled()) End();
    }
}
