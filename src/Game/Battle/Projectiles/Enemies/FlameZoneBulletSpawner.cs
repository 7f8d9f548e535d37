/*
 * Each time it is enabled, a routine takes bullets from the pool and shoots each at a random
 * angle.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Scatters bullets around a place in a few waves, as soon as it is on.</summary>
public sealed class FlameZoneBulletSpawner : Component
{
    [Setting("Template of the bullets.", Required = true)] SceneObject _prefab;
    [Setting] Transform _spawnTo;
    [Setting("Seconds from one wave to the next.")] float _spawnInterval = 2;
    [Setting("Bullets of a wave.")] int _spawnNum = 3;
    [Setting("Waves.")] int _spawnTimes = 2;

    protected override void OnEnabled() => StartRoutine(Scatter());

    IEnumerator<Wait> Scatter()
    {
        for (int wave = 0; wave < _spawnTimes; wave++)
        {
            // No wait before the first wave: the defaults give three bullets at once and three
            // more after 2 seconds.
            if (wave > 0) yield return Wait.Seconds(_spawnInterval);
            // Where the pool gives no bullet, the wave goes on without it.
            for (int i = 0; i < _spawnNum; i++)
                if (PoolServices.SpawnBullet(_prefab, _spawnTo.Position) is { } bullet) VlyUtil.ShotBullet(bullet, 0, World.Random.Range(0, 360));
        }
    }
}
