namespace Drellix.Game.Battle.Units;

/// <summary>Lengthens a sequence of a script.</summary>
public sealed class SequenceActionAdder : Component, IDoUpdateJob
{
    [Setting] SequenceAction _sequenceAction;
    [Setting("Actions that are added at the end, in this order.")] ABaseAction[] _newActions = [];

    bool _isDone;

    /// <summary>Only the first call counts.</summary>
    public void DoUpdateJob()
    {
        if (_isDone) return;
        _isDone = true;
        foreach (var action in _newActions) _sequenceAction.AddActionRuntime(action);
    }
}
