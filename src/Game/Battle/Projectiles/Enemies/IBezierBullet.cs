namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that is thrown along a curve.</summary>
public interface IBezierBullet
{
    /// <param name="deltaTime">The share of the curve, 0 to 1, that it covers in a physics step; 0 for its own pace.</param>
    /// <param name="points">The control points of the curve.</param>
    void Shoot(float deltaTime, Vector3[] points);

    /// <summary>Keeps any way as a curve of three points: a straight one of two bends nowhere.</summary>
    protected static void Keep(Vector3[] points, Vector3[] curve) =>
        (curve[0], curve[1], curve[2]) = (points[0], (points[1] + points[^2]) / 2, points[^1]);
}
