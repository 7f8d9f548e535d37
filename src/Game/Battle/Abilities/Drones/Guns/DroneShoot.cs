namespace Drellix.Game.Battle.Abilities;

/// <summary>A stream of bullets at the target.</summary>
public class DroneShoot : VlyLinearLockOnShot;

/// <summary>For drones high above the ground: they aim at where the target is seen at their own height.</summary>
public abstract class AProjectingDroneShoot : DroneShoot
{
    /// <summary>World units from the target towards the camera that are aimed at.</summary>
    const float AboveTarget = 0.7f;

    [Setting("Is put where the gun aims.")] Transform _projectTrans;
    [Setting("Height of the bullets; below 0 is up.")] float _projectZ = -3;

    protected override void AimTarget()
    {
        if (TargetTransform is not { } target) return;
        var place = target.Position - Vector3.UnitZ * AboveTarget;
        _projectTrans.Position = World.Scenery.Cameras.Main?.ThroughToPlane(place, _projectZ) ?? place;
        _angle = Angles.FromUp((_projectTrans.Position - Muzzle).Flat());
    }
}

/// <summary>A fan, all at once.</summary>
public sealed class ProjectDroneSpreadNShoot : AProjectingDroneShoot
{
    [Setting("Bullets of the fan.")] int _wayNum = 3;
    [Setting("Degrees between two bullets of the fan.")] float _angleBetween = 30;
    [Setting("The bullets turn after the target.")] bool _homing;
    [Setting("Degrees a second.")] float _homingAngleSpeed = 90;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _wayNum; i++)
            if (!Fire(_angle + (i - (_wayNum - 1) / 2f) * _angleBetween)) yield break;
    }

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        if (_homing) flight.TurnAfter(TargetTransform, _homingAngleSpeed);
        base.ShotBullet(bullet, flight);
    }
}
