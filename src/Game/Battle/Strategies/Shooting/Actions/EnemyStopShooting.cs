namespace Drellix.Game.Battle.Strategies;

/// <summary>Stops what a strategy is firing.</summary>
public sealed class EnemyStopShooting : AInstantAction
{
    [Setting] AEnemyShootStrategy shot;

    protected override void Do() => shot.StopShoot();
}
