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

/// <summary>Turns slowly, and stays where it is without a target.</summary>
public sealed class WMLerpRotateStrategy : IWMRotateStrategy
{
    /// <summary>Degrees a second.</summary>
    const float RotateSpeed = 60;

    PlayerShooterInfo _shooterInfo;
    Transform _rotateRig;

    public void Init(PlayerShooterInfo shooterInfo, Transform rotateRig)
    {
        _shooterInfo = shooterInfo;
        _rotateRig = rotateRig;
    }

    public void Rotate()
    {
        if (_shooterInfo.HasTarget) Heading.TurnTo(_rotateRig, _shooterInfo.GetFirstTarget()!.Position, RotateSpeed);
    }
}
