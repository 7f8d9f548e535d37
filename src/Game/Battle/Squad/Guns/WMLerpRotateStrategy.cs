namespace Drellix.Game.Battle.Squad;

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
