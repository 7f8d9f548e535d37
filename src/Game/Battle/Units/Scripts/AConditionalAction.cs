/*
 * Gives an action two optional conditions, which subclasses read through IsTriggered and
 * IsStopped; nothing here asks them by itself. Init passes both the actor's bus, and End and
 * Dispose make them forget what they counted.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>An action that two conditions lead. What they lead to is up to the action.</summary>
public abstract class AConditionalAction : ABaseAction
{
    [Setting("Without one it always holds.")] ACondition? triggerCondition;
    [Setting("Without one it never holds.")] ACondition? stopCondition;

    /// <summary>
    /// Each read asks the condition anew, so a second read in one step also advances a condition
    /// that counts.
    /// </summary>
    protected bool IsTriggered => triggerCondition?.IsFilled() ?? true;

    protected virtual bool IsStopped => stopCondition?.IsFilled() ?? false;

    protected bool HasStop => stopCondition is not null;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        triggerCondition?.Init(signalBus);
        stopCondition?.Init(signalBus);
    }

    public override void End()
    {
        base.End();
        ClearData();
    }

    public override void Dispose()
    {
        base.Dispose();
        ClearData();
    }

    void ClearData()
    {
        triggerCondition?.ClearData();
        stopCondition?.ClearData();
    }
}
