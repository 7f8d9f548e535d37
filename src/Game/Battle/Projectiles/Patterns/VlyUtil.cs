namespace Drellix.Game.Battle.Projectiles;

/// <summary>Angles are degrees from up, counter-clockwise.</summary>
public static class VlyUtil
{
    /// <summary>The ways of a fan from its middle outwards, to one side and to the other in turn.</summary>
    public static float GetShiftedAngle(int wayIndex, float baseAngle, float betweenAngle)
    {
        int steps = (wayIndex + 1) / 2;
        return baseAngle + (wayIndex % 2 == 0 ? -steps : steps) * betweenAngle;
    }

    /// <summary>A way of a fan that lies evenly around its centre.</summary>
    public static float GetWayAngle(int way, int ways, float centre, float betweenAngle) =>
        GetShiftedAngle(way, ways % 2 == 0 ? centre - betweenAngle / 2 : centre, betweenAngle);

    public static float GetAngleFromTwoPosition(Vector3 from, Vector3 to) => Angles.FromUp((to - from).Flat());

    /// <summary>Fires a bullet without a pattern.</summary>
    public static void ShotBullet(VlyBullet bullet, float speed, float angle) => bullet.Shot(null, new VlyFlight { speed = speed, angle = angle });
}
