namespace Drellix.Game.Battle.Units;

/// <summary>Hurts the squad, or does what else its template says, again and again while the trigger holds.</summary>
public sealed class DOTOnPlayerWithCondition : AConditionalAction
{
    [Setting("Seconds from one time to the next.")] float _counterInterval = 0.25f;
    [Setting] Calls _eventPerDamage = new();

    float _counter;

    public override bool IsEndless => !HasStop;

    public override void Execute()
    {
        base.Execute();
        _counter = 0;
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        _counter += GameTime.StepLength;
        if (_counter < _counterInterval) return;
        _counter = 0;
        if (IsTriggered) _eventPerDamage.Run();
    }
}
