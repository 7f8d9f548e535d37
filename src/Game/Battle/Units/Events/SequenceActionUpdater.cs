/*
 * Swaps one action of a sequence for another when DoUpdateJob is called.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Replaces an action of a sequence.</summary>
public sealed class SequenceActionUpdater : Component, IDoUpdateJob
{
    /// <summary>
    /// The sequence that is changed; nothing is picked at random.
    /// </summary>
    [Setting] SequenceAction _randomAction;
    [Setting("The action that goes, counted from 0.")] int _needUpdateIndex;
    [Setting("Takes its place.")] ABaseAction _newAction;

    public void DoUpdateJob() => _randomAction.ChangeAction(_needUpdateIndex, _newAction);
}
