namespace Drellix.Game.Battle.Projectiles;

/// <summary>A fan whose bullets begin on a circle around the gun, not at its muzzle.</summary>
public sealed class SpreadAtRadiusNwayBarrelShoot : VlySpreadNwayLockOnShot
{
    [Setting("World units.")] float _radiusStart = 2;

    protected override string? Mistake => base.Mistake ?? RigMissing;

    protected override Vector3 PlaceOf(int bullet)
    {
        float angle = VlyUtil.GetWayAngle(bullet % _wayNum, _wayNum, _angle, _betweenAngle);
        return Muzzle + (Angles.DirectionFromUp(angle) * _radiusStart).At(0);
    }
}
