/*
 * Runs its calls in the first step and again after each interval, until the total time is used up.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Does something again and again for some time.</summary>
public sealed class InvokeOverTimeAction : ANormalAction
{
    [Setting("Seconds.")] float _totalTime = 10;
    [Setting("Seconds from one time to the next.")] float _interval = 0.7f;
    [Setting] Calls _event = new();

    float _time, _sinceLast;

    public override void Execute()
    {
        base.Execute();
        _time = 0;
        _sinceLast = 0;
    }

    protected override void Step()
    {
        if (_time >= _totalTime)
        {
            End();
            return;
        }
        _time += GameTime.StepLength;
        // Zero means due: at the start, and whenever the interval has passed.
        if (_sinceLast == 0) _event.Run();
        _sinceLast += GameTime.StepLength;
        // Set to exactly zero for the test above; surplus time is dropped.
        if (_sinceLast >= _interval) _sinceLast = 0;
    }
}
