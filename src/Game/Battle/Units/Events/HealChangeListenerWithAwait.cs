namespace Drellix.Game.Battle.Units;

/// <summary>The unit's health has fallen so far, and the action that must not be cut short has ended.</summary>
public sealed class HealChangeListenerWithAwait : AHealthListener
{
    [Setting("Is waited for.")] ABaseAction _mustEndAction;

    public override void TriggerEvent() => StartRoutine(TriggerAfterAction());

    protected override bool IsFilled(float health, float threshold) => health <= threshold;

    IEnumerator<Wait> TriggerAfterAction()
    {
        yield return Wait.NextPlayedFrame;
        while (!_mustEndAction.IsEnd) yield return Wait.NextPlayedFrame;
        base.TriggerEvent();
    }
}
