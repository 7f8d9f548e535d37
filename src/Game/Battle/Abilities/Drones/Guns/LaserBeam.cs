/*
 * Spans its model between two points, shows the impact at the far one and goes back to the pool by
 * itself after a moment.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>A beam that is seen for a moment.</summary>
public sealed class LaserBeam : Component
{
    [Setting("What is seen of it, one world unit long.")] Transform _laser;
    [Setting("Where it hits.", PlaysOnce = true)] SceneObject? _impact;
    [Setting("Seconds.")] float _delayDespawn = 0.14f;

    public void Fire(Vector3 from, Vector3 to)
    {
        Beams.Span(Transform, _laser, from, to);
        if (_impact is not null) PoolServices.SpawnEffect(_impact, to, GameServices.RotIdentity);
        // Counted from this call, so the delay is how long the beam is seen.
        PoolServices.DeSpawnObjectAfter(Object, _delayDespawn);
    }
}
