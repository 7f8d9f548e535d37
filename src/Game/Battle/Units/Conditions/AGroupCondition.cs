/*
 * Joins several conditions into one answer, asking them in their order and stopping as soon as the
 * result is certain. Init and ClearData reach each member, whether or not it gets asked.
 */
namespace Drellix.Game.Battle.Units;

public abstract class AGroupCondition : ACondition
{
    [Setting] protected ACondition[] _conditions = [];

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        foreach (var condition in _conditions) condition.Init(signalBus);
    }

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
        // Those after the first false are not asked, so one that counts time by questions stands
        // still. An empty list holds.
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
        // Those after the first true are not asked; an empty list does not hold.
        foreach (var condition in _conditions)
            if (condition.IsFilled()) return true;
        return false;
    }
}
