/*
 * Drops a fire at z 0 whenever the flight time reaches the next mark, as a side step of the
 * release check, whose answer stays that of the base.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Leaves small fires behind on its way.</summary>
public sealed class Boss45A7P2HomingBullet : EnemyBulletBaseWithEventMark
{
    [Setting("Template of a fire.", Required = true, PlaysOnce = true)] SceneObject _smallFire;
    [Setting("Seconds from one to the next.")] float _intervalSpawn = 0.3f;

    float _next;

    protected override void OnEnabled() => _next = _intervalSpawn;

    protected override bool ResolveRelease()
    {
        if (_selfTimeCount >= _next)
        {
            // Counts on from the mark, not from the current time, so late steps don't shift the
            // rhythm: 0.3, 0.6, 0.9.
            _next += _intervalSpawn;
            PoolServices.SpawnEffect(_smallFire, Transform.Position.WithZ(0));
        }
        return base.ResolveRelease();
    }
}
