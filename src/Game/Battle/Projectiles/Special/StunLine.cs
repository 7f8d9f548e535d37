/*
 * Casts a flat ray at each call of Lay and gives the buff only to colliders absent from the
 * previous call's list, so one that leaves the line and comes back is buffed again.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stuns who gets into a line between two places, once for each time.</summary>
public sealed class StunLine : Component
{
    const int MostHits = 12;

    [Setting("Row in the table of buffs.")] int _buffID = 20;
    [Setting("Layers that it reaches, as a mask.")] int _layers = 1 << Layers.Enemy;

    readonly CastHit[] _hits = new CastHit[MostHits];
    readonly List<Collider> _inside = [], _now = [];

    /// <summary>Where the line lies at the moment.</summary>
    public void Lay(Vector3 from, Vector3 to)
    {
        var way = (to - from).Flat();
        int count = World.Physics.Ray(from.Flat(), way, way.Length(), _layers, _hits);
        _now.Clear();
        for (int i = 0; i < count; i++) _now.Add(_hits[i].Collider);
        foreach (var collider in _now)
            if (!_inside.Contains(collider) && collider.TryGetComponent<IBuffHolder>() is { } holder) holder.AddBuff(_buffID, null, holder);
        // Replaced only after the loop, which still needs the colliders of the call before.
        _inside.Clear();
        _inside.AddRange(_now);
    }

    /// <summary>
    /// Whoever still stands there when the line is laid again is buffed anew.
    /// </summary>
    protected override void OnDisabled() => _inside.Clear();
}
