namespace Drellix.Game.Battle.Projectiles;

/// <summary>A child of a bullet that splits.</summary>
public interface ISpawnedBullet
{
    /// <param name="usingTransition">It stays where a transition has put it.</param>
    void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition);

    /// <summary>Starts it in its own way.</summary>
    void CustomShot();
}

/// <summary>Where a bullet that splits puts one of its children.</summary>
/// <param name="offsetAngle">Degrees from the parent's heading, counter-clockwise.</param>
/// <param name="localOffsetPos">With y along the parent's heading and x to its right.</param>
public readonly record struct SpawnedBulletInfo(float offsetAngle, Vector3 localOffsetPos);
