/*
 * Asks the strategy anew each time, so one that is not shooting yet counts as over too.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Its volley is over.</summary>
public sealed class ShootingEndCondition : ADelayedEndCondition
{
    [Setting] AEnemyShootStrategy _shootStrategy;

    protected override bool IsOver => !_shootStrategy.IsShooting;
}
