namespace Drellix.Game.Battle.Units;

/// <summary>Cuts an action short that runs others together.</summary>
public sealed class ForceEndRunningActionOnInvoke : Component
{
    [Setting] ABaseAction _targetAction;

    public void ForceEnd()
    {
        if (_targetAction.IsRunning) _targetAction.ForceEndDispose();
    }
}
