/*
 * Casts a circle along its heading at every step, draws the beam to match, and hurts what it found
 * at a fixed interval. UpdateBullet and SetDamage configure it; OnStep does the rest. A piercing
 * beam with a split template also keeps one LaserBulletSpawn for each collider it passes through,
 * and gives them back when the collider leaves the beam or the beam is disabled.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A beam that hurts again and again: the first in its way, or all of them. One that goes through may send beams to both sides.</summary>
public sealed class LaserBullet : DrellixBaseBullet
{
    const int MostHits = 16;

    /// <summary>
    /// Multiplied by the size to get the cast's radius: a size of 100 gives 1 world unit.
    /// </summary>
    [Setting("Radius in world units for each unit of size.")] float defaultSize = 0.01f;
    [Setting("The beam.")] Stroke laserFx;
    [Setting("Seconds between two hits.")] float _damagedTPS = 0.25f;
    [Setting(PlaysOnce = true)] SceneObject? _hitEffect;
    [Setting("Template of the side beams; none for a beam that never splits.")] SceneObject? _bulletSplit;
    [Setting("Layers that it hits, as a mask.")] int _obstacleLayer = LevelServices.RAYCAST_ALL;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly PlayerBulletDebuff _deBuff;

    readonly CastHit[] _hits = new CastHit[MostHits];
    /// <summary>
    /// The side beams of each collider now in the beam. This beam owns them and must despawn them
    /// when their entry goes.
    /// </summary>
    readonly Dictionary<Collider, LaserBulletSpawn> _dictionaryHits = [];
    readonly List<Collider> _gone = [];
    float _length, _size, _timeDelay, _multiplyDamage = 1;
    bool _piercing, _isSpawnBullet;

    /// <param name="isSpawnBullet">It came out of another beam, and spares what that one hit.</param>
    /// <param name="delayBetween">Seconds between two hits.</param>
    public void UpdateBullet(float length, float size, bool isPiercing, Colour color, bool isSpawnBullet, float delayBetween)
    {
        _length = length;
        _size = size;
        _piercing = isPiercing;
        _isSpawnBullet = isSpawnBullet;
        _damagedTPS = delayBetween;
        laserFx.Width = size;
        laserFx.SetColours(color, color);
        Draw(length);
    }

    /// <param name="multiply">Factor on the damage of the vehicle's shot.</param>
    public void SetDamage(float multiply) => _multiplyDamage = multiply;

    public void ClearDict()
    {
        // Despawned before the entries are cleared, since nothing else here holds a reference to
        // them.
        foreach (var split in _dictionaryHits.Values) PoolServices.DeSpawnBullet(split);
        _dictionaryHits.Clear();
    }

    protected override void OnDisabled() => ClearDict();

    protected override void OnStep()
    {
        _timeDelay = MathF.Max(0, _timeDelay - GameTime.StepLength);
        int count = World.Physics.CircleCast(Transform.Position.Flat(), defaultSize * _size, Transform.Up.Flat(), _length, _obstacleLayer, _hits);
        int last = _piercing ? count : Math.Min(count, 1);
        // A beam that does not pierce is drawn only up to its first hit; this counts on the hits
        // being sorted by distance.
        Draw(_piercing || count == 0 ? _length : _hits[0].Distance);
        if (_piercing && _bulletSplit is not null) Split(_bulletSplit, count);
        // Drawing and splitting above run at every step, and only the harm waits. With nothing hit
        // the timer is not restarted, so the next target is hurt at once.
        if (_timeDelay > 0 || count == 0) return;
        _timeDelay = _damagedTPS;
        // A side beam starts inside what its parent hit, so it skips index 0: of three hits it
        // hurts the second and third.
        for (int i = _isSpawnBullet ? 1 : 0; i < last; i++) Hurt(_hits[i]);
    }

    void Draw(float length) => laserFx.Set(default, new Vector3(0, length, 0));

    void Hurt(in CastHit hit)
    {
        // The hits were gathered before the loop, so a collider may be gone by its turn.
        if (!hit.Collider.IsAlive()) return;
        var place = hit.Point.At(0);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, place, GameServices.RotIdentity);
        _squad.HitByShot(hit.Collider, _multiplyDamage, place, _deBuff);
    }

    /// <summary>Side beams stay as long as what they come out of is hit.</summary>
    void Split(SceneObject template, int count)
    {
        // Starts with every known collider and strikes off those still hit; what remains has left
        // the beam.
        _gone.Clear();
        _gone.AddRange(_dictionaryHits.Keys);
        for (int i = 0; i < count; i++)
        {
            var hit = _hits[i];
            _gone.Remove(hit.Collider);
            // A known pair only gets a new place and heading; size, damage and interval stay as
            // they were when it was made.
            if (_dictionaryHits.TryGetValue(hit.Collider, out var known)) known.UpdateBullet(hit.Point, Transform.Up.Flat());
            else if (PoolServices.SpawnAtBulletPool(template, hit.Point.At(0)).Object.Get<LaserBulletSpawn>() is { } made)
            {
                made.SpawnBullet(hit.Point, Transform.Up.Flat(), _size, _multiplyDamage, _damagedTPS);
                _dictionaryHits.Add(hit.Collider, made);
            }
        }
        // Walks the separate list because entries are removed from the dictionary on the way.
        foreach (var collider in _gone)
        {
            PoolServices.DeSpawnBullet(_dictionaryHits[collider]);
            _dictionaryHits.Remove(collider);
        }
    }
}
