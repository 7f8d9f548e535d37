/*
 * Heals in ticks while the trigger holds, with calls for the first triggered step, each tick and
 * the stop. Only triggered time is counted, and a pause in the trigger keeps the count.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Heals a unit again and again while the trigger holds.</summary>
public sealed class EnemyHealingOnConditionAction : AConditionalAction
{
    [Setting] BaseEnemy _baseEnemy;
    [Setting("Seconds from one time to the next.")] float _interval = 1;
    [Setting("Percent of its full health each time.")] float _percentage;
    [Setting("The trigger holds for the first time.")] Calls _startHeal = new();
    [Setting("What happens each time that it heals.")] Calls _tickHeal = new();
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
        if (!IsTriggered) return;
        // Runs once per run, since _start stays set when the trigger lets go.
        if (!_start) _startHeal.Run();
        _start = true;
        _counter += GameTime.StepLength;
        if (_counter < _interval) return;
        // Time beyond the interval is dropped: with steps of 0.3 and an interval of 1, it heals at
        // 1.2 and the 0.2 is lost.
        _counter = 0;
        _tickHeal.Run();
        _baseEnemy.TakeHeal(new HealInfo(0, _percentage, 0));
    }

    protected override void OnStopped()
    {
        // Only a run that began to heal announces its end.
        if (_start) _endHeal.Run();
        _start = false;
    }
}
