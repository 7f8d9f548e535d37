/*
 * Counts an object that is no longer alive as inactive, so it fills the condition when
 * _checkActiveTrue is false.
 */
namespace Drellix.Game.Battle.Units;

public sealed class ObjectActiveCondition : ACondition
{
    [Setting] SceneObject? _checkTarget;
    [Setting("Asks whether it is there; false: whether it is gone.")] bool _checkActiveTrue = true;

    public override bool IsFilled() => (_checkTarget.IsAlive() && _checkTarget.IsActive) == _checkActiveTrue;
}
