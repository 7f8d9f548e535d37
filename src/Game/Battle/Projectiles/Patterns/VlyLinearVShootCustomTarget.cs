namespace Drellix.Game.Battle.Projectiles;

/// <summary>A wedge that flies to a place of its own, whatever its gun aims at.</summary>
public sealed class VlyLinearVShootCustomTarget : VlyLinearVShot
{
    [Setting("Where it flies to.", Required = true)] Transform _targetRotateTo;

    protected override void AimTarget()
    {
        TargetTransform = _targetRotateTo;
        _angle = AngleTo(_targetRotateTo);
    }
}
