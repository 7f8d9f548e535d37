namespace Drellix.Game.Battle.Units;

/// <summary>Jumps to an action of an act, also to the one that runs: it begins anew.</summary>
public sealed class MasterActionRunIndexDuplicatableUpdater : Component, IDoUpdateJob
{
    [Setting] MasterAction _masterAction;
    [Setting("The action, counted from 0.")] int _forceRunAtIndex;

    public void DoUpdateJob() => _masterAction.ForceRunActionDuplicatable(_forceRunAtIndex);
}
