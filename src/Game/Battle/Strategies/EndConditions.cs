/*
 * Each condition polls the strategy set on it and is over while that reports no activity; a
 * path-agent strategy that keeps the inherited IsMoving of false counts as arrived from the start.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>The unit has arrived.</summary>
public sealed class MovingEndCondition : ADelayedEndCondition
{
    [Setting] AEnemyMoveStrategy _moveStrategy;

    protected override bool IsOver => !_moveStrategy.IsMoving;
}

/// <summary>Its volley is over.</summary>
public sealed class ShootingEndCondition : ADelayedEndCondition
{
    [Setting] AEnemyShootStrategy _shootStrategy;

    protected override bool IsOver => !_shootStrategy.IsShooting;
}
