/*
 * Stops another action if it is running, and then runs its calls; otherwise it does nothing but
 * end.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Cuts an action short that runs others together.</summary>
public sealed class ForceEndRunningAction : AInstantAction
{
    [Setting] ABaseAction _targetAction;
    [Setting("If it was running.")] Calls _additionalInvokeOnForceEnd = new();

    protected override void Do()
    {
        if (!_targetAction.IsRunning) return;
        _targetAction.ForceEndDispose();
        _additionalInvokeOnForceEnd.Run();
    }
}
