namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet that leaves where its barrel looks, and turns to the squad on its way.</summary>
public sealed class VlyLinearLockOnBarrelHomingShoot : VlyBaseShot
{
    [Setting("Degrees a second.")] float _homingSpeed = 30;

    protected override string? Mistake => RigMissing ?? base.Mistake;

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        flight.TurnAfter(TargetTransform, _homingSpeed);
        base.ShotBullet(bullet, flight);
    }
}
