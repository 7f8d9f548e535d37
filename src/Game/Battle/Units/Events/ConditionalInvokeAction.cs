/*
 * Step waits until the trigger has held once and keeps that in _hasStarted, so the trigger may
 * lapse afterwards. From then on it runs the calls once and ends, or repeats them by _counter
 * until stopped.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Does something once its trigger has held: one time, or again and again until the stop condition holds.</summary>
public sealed class ConditionalInvokeAction : AConditionalAction
{
    [Setting] Calls _event = new();
    [Setting("Again and again.")] bool _overtimeInvoke;
    [Setting("Seconds from one time to the next.")] float _intervalInvoke;

    float _counter;
    bool _hasStarted;

    public override bool IsEndless => _overtimeInvoke && !HasStop;

    public override void Execute()
    {
        base.Execute();
        _counter = 0;
        _hasStarted = false;
    }

    protected override void Step()
    {
        if (IsTriggered) _hasStarted = true;
        if (!_hasStarted) return;
        // Asked before the calls, so a stop that already holds when the trigger comes lets nothing
        // run.
        if (IsStopped)
        {
            End();
            return;
        }
        if (_overtimeInvoke)
        {
            // The first repeat comes an interval after the start, not at once.
            _counter += GameTime.StepLength;
            if (_counter < _intervalInvoke) return;
            _counter = 0;
            _event.Run();
        }
        else
        {
            _event.Run();
            End();
        }
    }
}
