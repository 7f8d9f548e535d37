using Drellix.Game.Battle.Pools;
using Drellix.Game.Battle.Projectiles;

namespace Drellix.Robot;

/// <summary>Counts what enemies send out, by name: each shot, bomb and fire once, how many there are at a time, and how often they hit.</summary>
sealed class AttackBook(World world)
{
    /// <summary>World units at which something may have hit.</summary>
    const float Reach = 3;

    static readonly string[] _pools = [PoolServices.BULLET_POOL, PoolServices.OBJECT_POOL, PoolServices.EFFECT_POOL];

    /// <summary>Things come from pools: the next life of one counts as another.</summary>
    readonly HashSet<(SceneObject, int)> _known = [];

    readonly PlayerCombat _combat = world.Scenes.FindFirst<PlayerCombat>()!;
    string? _nearest;
    float _health;

    public Dictionary<string, int> Sent { get; } = [];

    public Dictionary<string, int> Hits { get; } = [];

    /// <summary>Most in the air and on the ground at a time.</summary>
    public int Most { get; private set; }

    /// <summary>After each frame. What hits is gone by then, so the nearest one of the frame before is to blame.</summary>
    public void Look()
    {
        if (_combat.Health < _health && _nearest is not null) Hits[_nearest] = Hits.GetValueOrDefault(_nearest) + 1;
        _health = _combat.Health;
        _nearest = null;
        int count = 0;
        float least = Reach;
        foreach (string pool in _pools)
            foreach (var thing in world.Pools[pool].Transform.Children)
            {
                if (!thing.Object.IsActive || !BulletServices.IsHarmful(thing)) continue;
                count++;
                string name = HarmBook.NameOf(thing.Object);
                if (DistanceTo(thing) is var distance && distance < least) (least, _nearest) = (distance, name);
                if (!_known.Add((thing.Object, thing.Object.Generation))) continue;
                Sent[name] = Sent.GetValueOrDefault(name) + 1;
            }
        Most = Math.Max(Most, count);
    }

    /// <returns>World units from the squad to where it hurts.</returns>
    float DistanceTo(Transform thing)
    {
        var here = _combat.Transform.Position.Flat();
        return thing.Object.GetBelow<IDanger>()?.Danger is { } area
            ? Vector2.Distance(here, area.From) - area.Reach
            : Vector2.Distance(here, thing.Position.Flat());
    }
}
