namespace Drellix.Game.Battle.Projectiles;

/// <summary>A spray ahead of the gun, which may turn meanwhile.</summary>
public sealed class VlyRandomLockOnBarrelShot : VlyRandomLockOnShot
{
    public VlyRandomLockOnBarrelShot()
    {
        _aiming = true;
        _randomRangeSize = 30;
    }

    protected override string? Mistake => base.Mistake ?? RigMissing;
}
