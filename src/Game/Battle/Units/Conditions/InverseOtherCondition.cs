/*
 * Turns the inner answer round, and passes Init and ClearData on so that the inner condition can
 * subscribe and start afresh.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Not the other one.</summary>
public sealed class InverseOtherCondition : ACondition
{
    [Setting] ACondition _condition;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        _condition.Init(signalBus);
    }

    public override bool IsFilled() => !_condition.IsFilled();

    public override void ClearData() => _condition.ClearData();
}
