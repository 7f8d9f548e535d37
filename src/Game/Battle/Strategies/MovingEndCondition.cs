/*
 * Holds as soon as the linked move strategy no longer reports IsMoving.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>The unit has arrived.</summary>
public sealed class MovingEndCondition : ADelayedEndCondition
{
    [Setting] AEnemyMoveStrategy _moveStrategy;

    protected override bool IsOver => !_moveStrategy.IsMoving;
}
