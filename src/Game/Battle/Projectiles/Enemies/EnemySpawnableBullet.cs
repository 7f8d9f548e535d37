namespace Drellix.Game.Battle.Projectiles;

/// <summary>When a bullet splits. OverLifeTime: again and again. OnCustomLifeTime: once, at a share of its time.</summary>
[Flags]
public enum BulletSpawnedTime
{
    OnEnable = 1,
    OverLifeTime = 2,
    OnTriggerPlayer = 4,
    OnLifeTimeEnd = 8,
    OnCustomLifeTime = 16,
    OnTriggerWithoutPlayer = 32,
}

/// <summary>A bullet that splits at chosen moments. Its style places the children, a transition may move them before they fly.</summary>
[Coming]
public class EnemySpawnableBullet : EnemyBulletBaseVly;

/// <summary>Where a bullet that splits puts one of its children.</summary>
/// <param name="offsetAngle">Degrees from the parent's heading, counter-clockwise.</param>
/// <param name="localOffsetPos">With y along the parent's heading and x to its right.</param>
public readonly record struct SpawnedBulletInfo(float offsetAngle, Vector3 localOffsetPos);

/// <summary>A child of a bullet that splits.</summary>
public interface ISpawnedBullet
{
    /// <param name="usingTransition">It stays where a transition has put it.</param>
    void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition);

    /// <summary>Starts it in its own way.</summary>
    void CustomShot();
}
