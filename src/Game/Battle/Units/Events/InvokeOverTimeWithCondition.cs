/*
 * Execute runs the calls without asking the stop condition, so they run at least once; Step then
 * asks it first and counts time toward the next run.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Does something at once and then again and again, until its condition holds.</summary>
public sealed class InvokeOverTimeWithCondition : ANormalAction
{
    [Setting] ACondition _stopCondition;
    [Setting("Seconds from one time to the next.")] float _interval = 0.7f;
    [Setting] Calls _event = new();

    float _counter;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _stopCondition.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        _counter = 0;
        _event.Run();
    }

    protected override void Step()
    {
        if (_stopCondition.IsFilled())
        {
            End();
            return;
        }
        _counter += GameTime.StepLength;
        if (_counter < _interval) return;
        // The remainder is dropped, so gaps round up to whole steps: 0.7 seconds with steps of 0.2
        // gives a run every 0.8.
        _counter = 0;
        _event.Run();
    }

    protected override void OnStopped() => _stopCondition.ClearData();
}
