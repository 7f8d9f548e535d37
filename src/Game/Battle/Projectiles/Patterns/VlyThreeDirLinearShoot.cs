namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bullets that fly up or down to their target too, one after the other.</summary>
public sealed class VlyThreeDirLinearShoot : VlyLinearLockOnShot
{
    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        flight.homingTarget = TargetTransform;
        base.ShotBullet(bullet, flight);
    }
}
