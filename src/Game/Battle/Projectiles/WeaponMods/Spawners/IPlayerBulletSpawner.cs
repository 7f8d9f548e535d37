/*
 * Gives strategies their bullets through one interface, with two ways behind it: a bullet from the
 * pool at each call, or one bullet kept and shown again. Init must come before SpawnBullet, as it
 * sets the prefab.
 */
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

/// <summary>Always the same one, such as a ray that stays with its gun.</summary>
public sealed class CachedPoolBulletSpawner : IPlayerBulletSpawner
{
    SceneObject _bulletPrefab;
    AWMPlayerBullet? _cachedBullet;

    public void Init(SceneObject bulletPrefab) => _bulletPrefab = bulletPrefab;

    public AWMPlayerBullet? SpawnBullet(Vector3 spawnPosition)
    {
        // Covers the first call as well as a kept bullet that is gone; a null from the pool is
        // returned and tried again next time.
        if (!_cachedBullet.IsAlive())
        {
            _cachedBullet = PoolServices.SpawnPlayerBullet(_bulletPrefab, spawnPosition, Quaternion.Identity);
            return _cachedBullet;
        }
        _cachedBullet.Transform.Place(spawnPosition, Quaternion.Identity);
        _cachedBullet.Object.Show();
        return _cachedBullet;
    }
}
