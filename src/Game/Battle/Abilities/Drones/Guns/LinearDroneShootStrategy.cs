/*
 * Hands target and shots straight to a single DroneShoot and reports that gun's own IsShooting.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>One gun.</summary>
public sealed class LinearDroneShootStrategy : ADroneShootStrategy
{
    [Setting] DroneShoot _droneShoot;

    public override bool IsShooting => _droneShoot.IsShooting;

    public override void SetTarget(Transform? target) => _droneShoot.TargetTransform = target;

    public override void Shot() => _droneShoot.Shot();

    public override void StopShoot()
    {
        // A gun that is not firing is left alone.
        if (IsShooting) _droneShoot.StopShot();
    }
}
