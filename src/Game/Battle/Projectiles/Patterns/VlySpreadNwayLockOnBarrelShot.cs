namespace Drellix.Game.Battle.Projectiles;

/// <summary>Several fans at once ahead of the gun, or past that.</summary>
public sealed class VlySpreadNwayLockOnBarrelShot : VlySpreadNwayLockOnShot
{
    [Setting("Degrees from where the gun looks, counter-clockwise.")] float _deltaAngle;

    protected override string? Mistake => base.Mistake ?? RigMissing;

    protected override void AimTarget()
    {
        base.AimTarget();
        _angle += _deltaAngle;
    }
}
