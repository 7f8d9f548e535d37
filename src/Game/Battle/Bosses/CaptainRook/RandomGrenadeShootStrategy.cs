/*
 * Throws its grenades within a single call, so there is no shooting state to report or to stop.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws a handful at once, of several kinds.</summary>
public sealed class RandomGrenadeShootStrategy : AGrenadeStrategy
{
    [Setting("Templates, of which chance picks.", Required = true)] SceneObject[] bulletPrefabs = [];
    [Setting("Grenades of a throw.")] int times = 3;

    public override bool IsShooting => false;

    protected override IEnumerable<SceneObject> Grenades => bulletPrefabs;

    public override void Shoot()
    {
        // Each pick stands alone, so a kind may come twice. The event runs once for the whole
        // handful.
        for (int i = 0; i < times; i++) Throw(World.Random.Pick(bulletPrefabs));
        onFireEvent.Run();
    }

    public override void StopShoot()
    {
    }
}
