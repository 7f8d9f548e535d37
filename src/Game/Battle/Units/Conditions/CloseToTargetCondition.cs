/*
 * Compares flat positions, so the axis that Flat drops does not count, and the distance must be
 * strictly below _accuracy.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Two things are in the same place.</summary>
public sealed class CloseToTargetCondition : ACondition
{
    [Setting] Transform _checkBody;
    [Setting] Transform _target;
    [Setting("World units.")] float _accuracy = 0.02f;

    public override bool IsFilled() => Vector2.Distance(_checkBody.Position.Flat(), _target.Position.Flat()) < _accuracy;
}
