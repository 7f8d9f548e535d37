namespace Drellix.Game.Battle.Bosses;

/// <summary>Leaps off a wall straight at the squad.</summary>
public sealed class Boss140A6Bullet : RecursiveBouncingSpawnableBullet
{
    [Inject] readonly PlayerTransform _enemyTarget;

    protected override Vector2 WayAfter(Vector2 heading, Vector2 from, Vector2 normal) => (_enemyTarget.GetPosition.Flat() - from).Normal();
}
