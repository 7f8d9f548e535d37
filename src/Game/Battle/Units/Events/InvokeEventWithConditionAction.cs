/*
 * Runs its calls at most once per execution, through TryInvoke, which also ends the action.
 * Without waiting, Execute asks the condition once and ends either way. With waiting, Step asks in
 * each physics step until the condition holds, the time is up or the end condition holds; the last
 * two end it without the calls.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Does something if a condition holds, or as soon as it does.</summary>
public sealed class InvokeEventWithConditionAction : ANormalAction
{
    [Setting] Calls _event = new();
    [Setting] ACondition _condition;
    [Setting("Waits for the condition; else it asks once.")] bool _waitUntilFilledCondition;
    [Setting("Seconds for which it waits at most; 0 for no limit.")] float _forceEndTime = 5;
    [Setting("Ends the waiting, and nothing is done.")] ACondition? _forceEndCondition;

    float _timeLeft;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _condition.Init(signalBus);
        _forceEndCondition?.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        _timeLeft = _forceEndTime;
        if (!_waitUntilFilledCondition && !TryInvoke()) End();
    }

    protected override void Step()
    {
        // Asked before the time is counted, so a condition that holds in the last step still
        // counts.
        if (TryInvoke()) return;
        _timeLeft -= GameTime.StepLength;
        // The setting is checked too, because with a limit of 0 _timeLeft is below 0 after the
        // first step.
        bool isTooLate = _forceEndTime > 0 && _timeLeft <= 0;
        if (isTooLate || (_forceEndCondition?.IsFilled() ?? false)) End();
    }

    protected override void OnStopped()
    {
        _condition.ClearData();
        _forceEndCondition?.ClearData();
    }

    bool TryInvoke()
    {
        if (!_condition.IsFilled()) return false;
        _event.Run();
        End();
        return true;
    }
}
