namespace Drellix.Game.Battle.Projectiles;

/// <summary>Carries other bullets along.</summary>
public interface IParentBullet
{
    /// <param name="angle">Degrees from right, counter-clockwise.</param>
    void Shoot(float angle);
}
