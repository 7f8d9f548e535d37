/*
 * Hands its listed actions, in their order, to one combined action when called; another call hands
 * them over again.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Brings more attacks into a phase.</summary>
public sealed class SameTimeFWCPUpdater : Component
{
    [Setting] SameTimeFrequentlyWithChangePhaseAction _sameTimeFrequentlyAction;
    [Setting] ABaseAction[] _actions = [];

    public void DoJob()
    {
        foreach (var action in _actions) _sameTimeFrequentlyAction.Add(action);
    }
}
