namespace Drellix.Game.Battle.Squad;

/// <summary>The gun looks at its target at once, and back to its rest without one.</summary>
public sealed class WMSnapRotateStrategy : IWMRotateStrategy
{
    PlayerShooterInfo _shooterInfo;
    Transform _rotateRig;
    Quaternion _restRotation;

    public void Init(PlayerShooterInfo shooterInfo, Transform rotateRig)
    {
        _shooterInfo = shooterInfo;
        _rotateRig = rotateRig;
        _restRotation = rotateRig.LocalRotation;
    }

    public void Rotate()
    {
        if (_shooterInfo.HasTarget) Heading.SnapTo(_rotateRig, _shooterInfo.GetFirstTarget()!.Position);
        else _rotateRig.LocalRotation = _restRotation;
    }
}
