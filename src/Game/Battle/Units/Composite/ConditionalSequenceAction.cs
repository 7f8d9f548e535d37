namespace Drellix.Game.Battle.Units;

/// <summary>One after the other, if a condition holds as it begins; else it is over at once.</summary>
public sealed class ConditionalSequenceAction : SequenceAction
{
    [Setting] ACondition _runCondition;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _runCondition.Init(signalBus);
    }

    public override void Execute()
    {
        if (_runCondition.IsFilled()) base.Execute();
        else End();
    }
}
