namespace Drellix.Game.Battle.Units;

/// <summary>
/// The routine of a helicopter: one action after the other, picked by chance, until a condition holds. It begins with the first of them,
/// and comes back to it each time after the second.
/// </summary>
public sealed class MilitaryHelicopterAction : RandomAction
{
    const int First = 0, Second = 1;

    [Setting("Ends the routine; without one it goes on.")] ACondition? stopCondition;

    /// <summary>Of the last run, too.</summary>
    int _previousAction = Second;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        stopCondition?.Init(signalBus);
    }

    public override void Execute()
    {
        stopCondition?.ClearData();
        base.Execute();
    }

    protected override int Choose()
    {
        _previousAction = _previousAction == Second ? First : base.Choose();
        return _previousAction;
    }

    protected override void Step()
    {
        if (stopCondition?.IsFilled() == true) Finish();
    }
}
