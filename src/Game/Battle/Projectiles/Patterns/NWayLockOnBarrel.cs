namespace Drellix.Game.Battle.Projectiles;

/// <summary>A fan ahead of the gun.</summary>
public sealed class NWayLockOnBarrel : VlyNwayLockOnShot
{
    protected override string? Mistake => base.Mistake ?? RigMissing;
}
