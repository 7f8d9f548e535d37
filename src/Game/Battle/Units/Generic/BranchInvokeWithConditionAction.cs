/*
 * Asks a condition once per run, then runs one of two sets of calls.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Does one thing or another.</summary>
public sealed class BranchInvokeWithConditionAction : AInstantAction
{
    [Setting] ACondition _condition;
    [Setting("The condition holds.")] Calls _eventTrue = new();
    [Setting("It does not.")] Calls _eventFalse = new();

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        // Passes the bus on to the condition, which Do asks later.
        _condition.Init(signalBus);
    }

    protected override void Do()
    {
        var calls = _condition.IsFilled() ? _eventTrue : _eventFalse;
        calls.Run();
    }
}
