/*
 * Fires a single bullet at a set angle off the aim; with homing on, it starts on that heading and
 * then turns towards the target in flight.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet beside its target, or one that turns after it.</summary>
public sealed class VlyBlindShot : VlyLinearLockOnShot
{
    [Setting("Degrees past the target, counter-clockwise.")] float _angleModifier;
    [Setting("It turns after the target.")] bool _homing;
    [Setting("Degrees a second.")] float _homingAngleSpeed;

    protected override bool IsExact => false;

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override float SingleAngle() => _angle + _angleModifier;

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        // Set before the base call, which gets its own copy of the struct.
        if (_homing) flight.TurnAfter(TargetTransform, _homingAngleSpeed);
        base.ShotBullet(bullet, flight);
    }
}
