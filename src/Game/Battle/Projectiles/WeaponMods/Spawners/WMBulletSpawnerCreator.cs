/*
 * Makes a bullet spawner from the name of its script.
 */
namespace Drellix.Game.Battle.Projectiles;

public static class WMBulletSpawnerCreator
{
    public static IPlayerBulletSpawner CreateBulletSpawner(string spawnerScript) => Scripts.Create<IPlayerBulletSpawner>(spawnerScript);
}
