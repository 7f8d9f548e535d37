namespace Drellix.Game.Battle.Projectiles;

/// <summary>Its bullets leave where the barrel looks, and turn to the squad on their way.</summary>
public sealed class VlyLinearLockOnBarrelHomingShoot : VlyLinearLockOnShot
{
    [Setting("Degrees a second.")] float _homingSpeed = 30;

    protected override bool IsExact => false;

    protected override string? Mistake => RigMissing ?? base.Mistake;

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        flight.TurnAfter(TargetTransform, _homingSpeed);
        base.ShotBullet(bullet, flight);
    }
}
