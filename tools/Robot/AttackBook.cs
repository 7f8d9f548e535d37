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

    /// <summary>What was near in the frame before.</summary>
    readonly List<(SceneObject Thing, int Life, float Distance)> _near = [];

    readonly PlayerCombat _combat = world.Scenes.FindFirst<PlayerCombat>()!;
    float _health;

    public Dictionary<string, int> Sent { get; } = [];

    public Dictionary<string, int> Hits { get; } = [];

    /// <summary>Most in the air and on the ground at a time.</summary>
    public int Most { get; private set; }

    /// <summary>After each frame.</summary>
    public void Look()
    {
        if (_combat.Health < _health && _near.Count > 0)
        {
            string cause = HarmBook.NameOf(FindCause());
            Hits[cause] = Hits.GetValueOrDefault(cause) + 1;
        }
        _health = _combat.Health;
        _near.Clear();
        int count = 0;
        foreach (string pool in _pools)
            foreach (var thing in world.Pools[pool].Transform.Children)
            {
                if (!thing.Object.IsActive || !BulletServices.IsHarmful(thing)) continue;
                count++;
                if (DistanceTo(thing) is var distance && distance < Reach) _near.Add((thing.Object, thing.Object.Generation, distance));
                if (!_known.Add((thing.Object, thing.Object.Generation))) continue;
                string name = HarmBook.NameOf(thing.Object);
                Sent[name] = Sent.GetValueOrDefault(name) + 1;
            }
        Most = Math.Max(Most, count);
    }

    /// <summary>What hits is mostly gone by now. Fires stay, so they are to blame when nothing else has gone.</summary>
    SceneObject FindCause() => _near.MinBy(static near => (near.Thing.IsActive && near.Thing.Generation == near.Life, near.Distance)).Thing;

    /// <returns>World units from the squad to where it hurts.</returns>
    float DistanceTo(Transform thing)
    {
        var here = _combat.Transform.Position.Flat();
        if (thing.Object.GetBelow<IDanger>()?.Danger is { HurtsInPassing: true } area) return Vector2.Distance(here, area.From) - area.Reach;
        // The object of such a missile stays at its muzzle.
        return Vector2.Distance(here, (thing.Object.Get<ACurveMissile>()?.Place ?? thing.Position).Flat());
    }
}
