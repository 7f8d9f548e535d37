namespace Drellix.Game.Battle.Projectiles;

/// <summary>Where a strategy gets its bullets from.</summary>
public interface IPlayerBulletSpawner
{
    void Init(SceneObject bulletPrefab);

    AWMPlayerBullet? SpawnBullet(Vector3 spawnPosition);
}

/// <summary>Another bullet each time.</summary>
public sealed class PoolBulletSpawner : IPlayerBulletSpawner
{
    SceneObject _bulletPrefab;

    public void Init(SceneObject bulletPrefab) => _bulletPrefab = bulletPrefab;

    public AWMPlayerBullet? SpawnBullet(Vector3 spawnPosition) => PoolServices.SpawnPlayerBullet(_bulletPrefab, spawnPosition, Quaternion.Identity);
}
