/*
 * Actions that repeat something on a timer they count themselves. Execute sets the counters back,
 * so that a second run begins anew, and Step adds GameTime.StepLength until an interval is full.
 * The first ends after its own time; the other two end as soon as IsStopped holds, and do their
 * work only while IsTriggered does.
 */
namespace Drellix.Game.Battle.Actions;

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

    /// <summary>It reports its end also when it is cut short.</summary>
    public override void Dispose()
    {
        // Read first, so that the answer does not depend on what base.Dispose does to IsRunning.
        bool isCutShort = IsRunning;
        base.Dispose();
        if (isCutShort) End();
    }

    protected override void Step()
    {
        // Asked before time is added, so a total of 0 ends in the first step without a single run.
        if (_time >= _totalTime)
        {
            End();
            return;
        }
        _time += GameTime.StepLength;
        // Zero means due, so the first run comes at once. With steps of 0.25 and an interval of
        // 0.7 it runs at 0, 0.75 and 1.5: what goes beyond the interval is dropped.
        if (_sinceLast == 0) _event.Run();
        _sinceLast += GameTime.StepLength;
        if (_sinceLast >= _interval) _sinceLast = 0;
    }
}

/// <summary>Hurts the squad, or does what else its template says, again and again while the trigger holds.</summary>
public sealed class DOTOnPlayerWithCondition : AConditionalAction
{
    [Setting("Seconds from one time to the next.")] float _counterInterval = 0.25f;
    [Setting] Calls _eventPerDamage = new();

    float _counter;

    public override void Execute()
    {
        base.Execute();
        _counter = 0;
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        // Counts whether the trigger holds or not, and looks at it only when the interval is full.
        // At 0.25, a trigger that begins at 0.3 first counts at 0.5.
        _counter += GameTime.StepLength;
        if (_counter < _counterInterval) return;
        _counter = 0;
        if (IsTriggered) _eventPerDamage.Run();
    }
}

/// <summary>Heals a unit again and again while the trigger holds.</summary>
public sealed class EnemyHealingOnConditionAction : AConditionalAction
{
    [Setting] BaseEnemy _baseEnemy;
    [Setting("Seconds from one time to the next.")] float _interval = 1;
    [Setting("Percent of its full health each time.")] float _percentage;
    [Setting("The trigger holds for the first time.")] Calls _startHeal = new();
    [Setting("Each time.")] Calls _tickHeal = new();
    [Setting("It is over.")] Calls _endHeal = new();

    bool _start;
    float _counter;

    public override void Execute()
    {
        base.Execute();
        _start = false;
        _counter = 0;
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        // Without the trigger the counter keeps its value: at an interval of 1, 0.6 seconds now
        // and 0.4 later make one heal.
        if (!IsTriggered) return;
        if (!_start) _startHeal.Run();
        _start = true;
        _counter += GameTime.StepLength;
        if (_counter < _interval) return;
        _counter = 0;
        _tickHeal.Run();
        _baseEnemy.TakeHeal(new HealInfo(0, _percentage, 0));
    }

    protected override void OnStopped()
    {
        // The end is told only if a start was. Clearing the flag keeps a second call from telling
        // it twice.
        if (_start) _endHeal.Run();
        _start = false;
    }
}
