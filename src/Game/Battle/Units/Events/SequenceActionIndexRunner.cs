namespace Drellix.Game.Battle.Units;

/// <summary>Jumps to an action of a sequence.</summary>
public sealed class SequenceActionIndexRunner : Component
{
    [Setting] SequenceAction _sequenceAction;
    [Setting("The action, counted from 0.")] int _index;

    public void ForceRun() => _sequenceAction.ForceRunActionAtIndex(_index);
}
