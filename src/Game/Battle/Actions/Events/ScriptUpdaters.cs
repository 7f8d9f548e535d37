namespace Drellix.Game.Battle.Actions;

/// <summary>Changes a script that runs. What happens to a boss calls it.</summary>
public interface IDoUpdateJob
{
    void DoUpdateJob();
}

/// <summary>Jumps to an action of an act, unless it runs already.</summary>
public sealed class MasterActionRunIndexUpdater : Component, IDoUpdateJob
{
    [Setting] MasterAction _masterAction;
    [Setting("The action, counted from 0.")] int _forceRunAtIndex;

    public void DoUpdateJob() => _masterAction.ForceRunAction(_forceRunAtIndex);
}

/// <summary>Jumps to an action of an act, also to the one that runs: it begins anew.</summary>
public sealed class MasterActionRunIndexDuplicatableUpdater : Component, IDoUpdateJob
{
    [Setting] MasterAction _masterAction;
    [Setting("The action, counted from 0.")] int _forceRunAtIndex;

    public void DoUpdateJob() => _masterAction.ForceRunActionDuplicatable(_forceRunAtIndex);
}

/// <summary>Replaces one of the actions from which chance picks.</summary>
public sealed class RandomActionUpdater : Component, IDoUpdateJob
{
    [Setting] RandomAction _randomAction;
    [Setting("The action that goes, counted from 0.")] int _needUpdateIndex;
    [Setting("Takes its place.")] ABaseAction _newAction;

    public void DoUpdateJob() => _randomAction.ChangeAction(_needUpdateIndex, _newAction);
}

/// <summary>Cuts an action short that runs others together.</summary>
public sealed class ForceEndRunningActionOnInvoke : Component
{
    [Setting] ABaseAction _targetAction;

    public void ForceEnd()
    {
        if (_targetAction.IsRunning) _targetAction.ForceEndDispose();
    }
}
