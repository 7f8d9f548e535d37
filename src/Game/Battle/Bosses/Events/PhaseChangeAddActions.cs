namespace Drellix.Game.Battle.Bosses;

/// <summary>Some more actions take part in a choice as soon as something has happened.</summary>
public sealed class PhaseChangeAddActions : Component
{
    [Setting] APhaseChangeCondition _condition;
    [Setting] SameTimeFrequentlyAction _sameTimeFrequentlyAction;
    [Setting(Required = true)] ABaseAction[] _actions = [];
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted() => _condition.Init(_signalBus, AddActions);

    void AddActions()
    {
        foreach (var action in _actions) _sameTimeFrequentlyAction.Add(action);
    }
}
