/*
 * Chooses between two conditions by the linked action's IsEnd, read anew at each question. Both
 * are initialised at the start, since either may be asked later.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Goes over to another condition as soon as an action has ended.</summary>
public sealed class SwitchConditionWhenActionEnd : ACondition
{
    [Setting] ACondition _baseCondition;
    [Setting] ACondition _conditionSwitchTo;
    [Setting] ABaseAction _linkedAction;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        _baseCondition.Init(signalBus);
        _conditionSwitchTo.Init(signalBus);
    }

    /// <summary>
    /// Only the chosen one is asked, so a timer that runs on questions stands still in the other.
    /// </summary>
    public override bool IsFilled() => _linkedAction.IsEnd ? _conditionSwitchTo.IsFilled() : _baseCondition.IsFilled();

    public override void ClearData()
    {
        // Both start afresh, whichever is being asked at the moment.
        _baseCondition.ClearData();
        _conditionSwitchTo.ClearData();
    }
}
