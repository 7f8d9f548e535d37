namespace Drellix.Game.Battle.Units;

/// <summary>Changes how long a script waits, from its next wait on.</summary>
public sealed class WaitActionUpdater : Component
{
    [Setting] WaitAction _waitAction;

    /// <param name="newWaitTime">Seconds.</param>
    public void UpdateTime(int newWaitTime) => _waitAction.timeToWait = newWaitTime;
}
