namespace Drellix.Game.Battle.Bosses;

/// <summary>Draws a figure. Its bullets know where they go, whatever the gun aims at.</summary>
public sealed class ShapeOnBarrelShootStrategy : AMomentaryShootStrategy
{
    [Setting] ShapeOnBarrelShoot _shooter;

    public override bool IsShooting => _shooter.IsShooting;

    public override void Shoot() => _shooter.Shot();

    public override void StopShoot() => _shooter.StopShot();
}
