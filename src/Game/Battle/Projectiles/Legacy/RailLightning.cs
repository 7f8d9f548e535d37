/*
 * A bolt shown at once and harmful after a short delay. Shot places and draws it and starts
 * Strike, which waits, casts a box along the way, passes the hits to HurtAll, and despawns the
 * object once it has been seen long enough. SoulSplitterLighting overrides HurtAll to stop at the
 * first victim if it does not pierce, and to send a new bolt from each victim.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A straight bolt through all in its way.</summary>
public class RailLightning : Component
{
    const int MostHits = 24;

    [Setting("The bolt, one world unit long.")] Transform _bolt;
    [Setting("Factor on the damage of the vehicle's shot.")] float _damageMultiply = 1;
    [Setting(PlaysOnce = true)] SceneObject? _hitEffect;
    [Setting("Layers that it hits, as a mask.")] int _castLayer = LevelServices.RAYCAST_TARGET_LAYER;
    [Setting("World units: how wide it hits.")] float _width = 1.8f;
    [Setting("World units that it reaches.")] protected float _maxLength = 25;
    [Setting("Seconds from the bolt to the hit.")] float _delay = 0.1f;
    [Setting("Seconds for which it is seen.")] float _showTime = 0.4f;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly PlayerBulletDebuff _deBuff;

    protected readonly CastHit[] _hits = new CastHit[MostHits];

    /// <param name="way">On the map, of any length.</param>
    public void Shot(Vector3 from, Vector2 way)
    {
        // Set first, because Draw and the later cast both start from this position.
        Transform.Position = from;
        Draw(way.Normal(), _maxLength);
        StartRoutine(Strike(way.Normal()));
    }

    /// <summary>Hurts those in its way, the nearest first.</summary>
    protected virtual void HurtAll(Vector2 way, int count)
    {
        for (int i = 0; i < count; i++) Hurt(_hits[i]);
    }

    protected void Draw(Vector2 way, float length) => Beams.Span(_bolt, _bolt, Transform.Position, Transform.Position + (way * length).At(0));

    /// <returns>Whether there was somebody to hurt.</returns>
    protected bool Hurt(in CastHit hit)
    {
        // Tells callers whether the hit counted: things without ICombat and the already destroyed
        // give false, with no damage and no effect.
        if (!hit.Collider.IsAlive() || hit.Collider.TryGetComponent<ICombat>() is not { } combat || combat.IsDestroyed()) return false;
        var place = hit.Point.At(0);
        _squad.HitByShot(hit.Collider, _damageMultiply, place, _deBuff);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, place, GameServices.RotIdentity);
        return true;
    }

    IEnumerator<Wait> Strike(Vector2 way)
    {
        yield return Wait.StepSeconds(_delay);
        // Cast after the delay, so it hits whoever stands there now, not at the time of the shot.
        HurtAll(way, World.Physics.BoxCast(Transform.Position.Flat(), new Vector2(_width), 0, way, _maxLength, _castLayer, _hits));
        yield return Wait.StepSeconds(_showTime);
        PoolServices.DeSpawnObject(Object);
    }
}

/// <summary>Ends at the first in its way, or goes through all. From each of them another one leaves, anywhere ahead.</summary>
public sealed class SoulSplitterLighting : RailLightning
{
    [Setting("Goes through all.")] bool _piercing;
    [Setting("Template of those that leave; they may name others.")] SceneObject? _subRailPrefabs;

    /// <summary>
    /// The one this bolt sprang from; it starts at that one's hit point and must not strike it
    /// again.
    /// </summary>
    Transform? _ignored;

    protected override void HurtAll(Vector2 way, int count)
    {
        for (int i = 0; i < count; i++)
        {
            var hit = _hits[i];
            // Hurt comes last because it deals the damage; the checks before it must have passed.
            if (!hit.Collider.IsAlive() || hit.Collider.Transform == _ignored || !Hurt(hit)) continue;
            if (_subRailPrefabs is not null) Fork(_subRailPrefabs, hit, way);
            if (_piercing) continue;
            // Shortens the bolt, drawn at full length by Shot, to end at its victim.
            Draw(way, hit.Distance);
            break;
        }
        // Cleared after the strike, so a later use of this object ignores nobody.
        _ignored = null;
    }

    void Fork(SceneObject template, in CastHit hit, Vector2 way)
    {
        var start = hit.Point.At(Transform.Position.Z);
        if (PoolServices.SpawnObject(template, start).Object.Get<SoulSplitterLighting>() is not { } fork) return;
        // Set before Shot, whose strike reads it. The new bolt forks by its own template, so a
        // chain ends at one that names none.
        fork._ignored = hit.Collider.Transform;
        fork.Shot(start, way.Turned(World.Random.Range(-90, 90)));
    }
}
