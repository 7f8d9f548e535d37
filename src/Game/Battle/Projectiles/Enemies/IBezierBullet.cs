namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that is thrown along a curve.</summary>
public interface IBezierBullet
{
    /// <param name="deltaTime">The share of the curve, 0 to 1, that it covers in a physics step.</param>
    /// <param name="points">The control points of the curve.</param>
    void Shoot(float deltaTime, Vector3[] points);
}
