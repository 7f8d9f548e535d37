/*
 * Fires its bullets one by one, aiming anew for each, and marks each flight as homing, so that
 * VlyBullet ignores its wave and turn rate.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet after the other. They turn after the target.</summary>
public class VlyHomingShot : VlyBaseShot
{
    [Setting("Seconds between two bullets.")] protected float _betweenDelay = 0.1f;
    [Setting("Degrees a second.")] protected float _homingAngleSpeed = 20;

    public override bool LockOnShot => true;

    protected override bool IsExact => false;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            if (i > 0 && _betweenDelay > 0) yield return Wait.Seconds(_betweenDelay);
            // The target may have moved during the wait, so the angle from before it would be
            // stale.
            AimTarget();
            if (!Fire(_angle)) yield break;
        }
    }

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        flight.TurnAfter(TargetTransform, _homingAngleSpeed);
        base.ShotBullet(bullet, flight);
    }
}
