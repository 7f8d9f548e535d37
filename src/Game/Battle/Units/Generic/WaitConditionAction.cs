/*
 * Asks its condition in each step, ends once it is filled, and clears the condition's data when
 * stopped.
 */
namespace Drellix.Game.Battle.Units;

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

    protected override void OnStopped() => _endCondition.ClearData();
}
