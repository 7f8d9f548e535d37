namespace Drellix.Game.Battle.Projectiles;

// Patterns that look where the gun does, whatever stands there. The player reads them from its barrel.

/// <summary>A fan ahead of the gun.</summary>
public sealed class NWayLockOnBarrel : VlyNwayLockOnShot
{
    protected override string? Mistake => base.Mistake ?? RigMissing;
}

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

/// <summary>Several fans at once. Each bullet has a muzzle of its own.</summary>
public sealed class VlySpreadNBarrelLockOnshot : VlySpreadNwayLockOnShot
{
    [Setting("One for each bullet.")] Transform[] _barrel = [];

    protected override string? Mistake =>
        base.Mistake ?? (_barrel.Length < _bulletNum ? $"barrel has {_barrel.Length} muzzles; it needs one for each of {_bulletNum} bullets." : null);

    protected override Vector3 PlaceOf(int bullet) => _barrel[bullet].Position;
}
