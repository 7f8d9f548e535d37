/*
 * Conditions that answer for themselves or are built from other conditions. A composed one hands
 * the signal bus to its parts in Init and asks them in IsFilled, so a single Init on the outermost
 * one sets up the tree below it. Groups stop asking as soon as the answer is certain, which makes
 * the order of their parts matter.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class AlwaysTrueCondition : ACondition
{
    public override bool IsFilled() => true;
}

public sealed class AlwaysFalseCondition : ACondition
{
    public override bool IsFilled() => false;
}

public abstract class AGroupCondition : ACondition
{
    [Setting] protected ACondition[] _conditions = [];

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        foreach (var condition in _conditions) condition.Init(signalBus);
    }

    /// <summary>
    /// Passed on, since the state to forget lies in the parts, such as the start time in
    /// EndAfterSecondCondition.
    /// </summary>
    public override void ClearData()
    {
        foreach (var condition in _conditions) condition.ClearData();
    }
}

/// <summary>All of them.</summary>
public sealed class GroupOfCondition : AGroupCondition
{
    public override bool IsFilled()
    {
        // Parts after the first that fails are not asked, so a condition that counts time by
        // questions stands still there. An empty group holds.
        foreach (var condition in _conditions)
            if (!condition.IsFilled()) return false;
        return true;
    }
}

/// <summary>One of them at least.</summary>
public sealed class OneOfGroupCondition : AGroupCondition
{
    public override bool IsFilled()
    {
        // Parts after the first that holds are not asked. An empty group does not hold.
        foreach (var condition in _conditions)
            if (condition.IsFilled()) return true;
        return false;
    }
}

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
}

/// <summary>Goes over to another condition as soon as an action has ended.</summary>
public sealed class SwitchConditionWhenActionEnd : ACondition
{
    [Setting] ACondition _baseCondition;
    [Setting] ACondition _conditionSwitchTo;
    [Setting] ABaseAction _linkedAction;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        // Both are set up from the start, as the change from one to the other happens inside
        // IsFilled.
        _baseCondition.Init(signalBus);
        _conditionSwitchTo.Init(signalBus);
    }

    /// <summary>
    /// Asks one of the two, so the second sees no question until the action has ended.
    /// </summary>
    public override bool IsFilled() => _linkedAction.IsEnd ? _conditionSwitchTo.IsFilled() : _baseCondition.IsFilled();
}
