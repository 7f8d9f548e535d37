namespace Drellix.Game.Battle.Units;

/// <summary>Replaces one of the actions from which chance picks.</summary>
public sealed class RandomActionUpdater : Component, IDoUpdateJob
{
    [Setting] RandomAction _randomAction;
    [Setting("The action that goes, counted from 0.")] int _needUpdateIndex;
    [Setting("Takes its place.")] ABaseAction _newAction;

    public void DoUpdateJob() => _randomAction.ChangeAction(_needUpdateIndex, _newAction);
}
