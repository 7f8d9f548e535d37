namespace Drellix.Game.Battle.Units;

/// <summary>Lets more actions run beside those of a script.</summary>
public sealed class SametimeActionAdder : Component, IDoUpdateJob
{
    [Setting] SameTimeAction _sameTimeAction;
    [Setting] ABaseAction[] _newActions = [];

    bool _isDone;

    /// <summary>Only the first call counts.</summary>
    public void DoUpdateJob()
    {
        if (_isDone) return;
        _isDone = true;
        foreach (var action in _newActions) _sameTimeAction.AddActionRuntime(action);
    }
}
