/*
 * Spreads a heal evenly over a set time, with the unit untargetable from Execute until End.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Repairs a unit that was destroyed. Nobody can aim at it meanwhile.</summary>
public class HealingOverTimeAction : ANormalAction
{
    [Setting] BaseEnemy _baseEnemy;
    [Setting("Percent of its full health.")] float _healPercent = 100;
    [Setting("Seconds.")] float _healingTime = 4;

    float _left;

    public override void Execute()
    {
        base.Execute();
        _left = _healingTime;
        SetTargetable(false);
        // A unit still standing needs no repair; End makes it targetable again at once.
        if (!_baseEnemy.IsDestroyed()) End();
    }

    public override void End()
    {
        SetTargetable(true);
        base.End();
    }

    protected override void Step()
    {
        // With 100 percent over 4 seconds, a step of 0.02 seconds heals 0.5 percent.
        _baseEnemy.TakeHeal(new HealInfo(0, _healPercent / _healingTime * GameTime.StepLength, 0));
        _left -= GameTime.StepLength;
        if (_left <= 0) End();
    }

    void SetTargetable(bool isOn) => _signal.Fire(new EnemyUntargetableSignal { baseEnemy = _baseEnemy, targetable = isOn });
}
