namespace Drellix.Game.Battle.Squad;

/// <summary>The gun looks at its target at once, and back to its rest without one.</summary>
public class WMSnapRotateStrategy : IWMRotateStrategy
{
    protected Transform _rotateRig;
    PlayerShooterInfo _shooterInfo;
    Quaternion _originRigQuat;

    public void Init(PlayerShooterInfo shooterInfo, Transform rotateRig)
    {
        _shooterInfo = shooterInfo;
        _rotateRig = rotateRig;
        _originRigQuat = rotateRig.LocalRotation;
    }

    public void Rotate()
    {
        if (_shooterInfo.HasTarget) Heading.SnapTo(_rotateRig, AimAt(_shooterInfo.GetFirstTarget()!.Position));
        else _rotateRig.LocalRotation = _originRigQuat;
    }

    protected virtual Vector3 AimAt(Vector3 target) => target;
}

/// <summary>For guns high above the ground: they look at where the target seems to be at their height.</summary>
public sealed class SnapCameraProjectRotateStrategy : WMSnapRotateStrategy
{
    protected override Vector3 AimAt(Vector3 target) =>
        World.Current.Scenery.Cameras.Main?.ThroughToPlane(target, _rotateRig.Position.Z) ?? target;
}
