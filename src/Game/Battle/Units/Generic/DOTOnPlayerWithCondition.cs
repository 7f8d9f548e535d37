namespace Drellix.Game.Battle.Units;

/// <summary>Hurts the squad, or does what else its template says, again and again while the trigger holds.</summary>
public sealed class DOTOnPlayerWithCondition : AConditionalAction
{
    [Setting("Seconds from one time to the next.")] float _counterInterval = 0.25f;
    [Setting] Calls _eventPerDamage = new();

    IntervalTimer _harm;

    public override bool IsEndless => !HasStop;

    public override void Execute()
    {
        base.Execute();
        _harm.Restart();
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        _harm.Step();
        if (_harm.IsDue(_counterInterval) && IsTriggered) _eventPerDamage.Run();
    }
}
