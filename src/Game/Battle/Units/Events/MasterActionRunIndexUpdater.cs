namespace Drellix.Game.Battle.Units;

/// <summary>Jumps to an action of an act, unless it runs already.</summary>
public sealed class MasterActionRunIndexUpdater : Component, IDoUpdateJob
{
    [Setting] MasterAction _masterAction;
    [Setting("The action, counted from 0.")] int _forceRunAtIndex;

    public void DoUpdateJob() => _masterAction.ForceRunAction(_forceRunAtIndex);
}
