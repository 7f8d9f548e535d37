/*
 * Flies in hops along a fixed direction, and strikes everything in a circle at the start and at
 * each landing. Shoot sets the direction, damage and distances, OnStep moves it and notices
 * landings, and Strike passes each new target to Hurt. It returns to the pool after its last
 * landing.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Hops on in a line and bursts wherever it lands. It hurts each enemy once.</summary>
[Partner]
public sealed class SentinelBullet : Component
{
    const int MostHits = 16, SENTINEL_BUFF = 77;
    const string Sound = "general_explode";

    [Setting("At each landing.", PlaysOnce = true)] SceneObject _hitEffect;
    [Setting("Size of that.")] float _scaleFactor = 0.45f;
    [Setting("World units from its start after which it lands no more.")] float _releaseRange = 8;
    [Setting("World units of a hop.")] float _distanceMove = 2;
    [Setting("Seconds of a hop.")] float _betweenTime = 0.15f;
    [Setting("World units that it rises.")] float _height = 1;
    [Setting("World units around a landing.")] float _radius = 1.1f;
    [Setting("Layers that it hurts, as a mask.")] int _targetLayer = LevelServices.RAYCAST_TARGET_LAYER;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly IndexDriver _driver;
    [Inject] readonly KitValues _kitValues;

    readonly CastHit[] _hits = new CastHit[MostHits];
    /// <summary>
    /// Whoever this shot has hurt already. Shoot empties it, since the pooled object is used again.
    /// </summary>
    readonly List<ICombat> _listEnemies = new(8);
    DamageInfo _damage;
    Vector3 _startPoint, _dir;

    /// <summary>World units on the ground.</summary>
    float _way, _landed;
    bool _buff;

    public void Shoot(Vector3 target)
    {
        _startPoint = Transform.Position;
        _dir = (target - _startPoint).WithZ(0);
        // A target straight above or below leaves no direction on the ground, so the shot ends at
        // once.
        if (!_dir.HasDirection())
        {
            PoolServices.DeSpawnObject(Object);
            return;
        }
        _dir = _dir.Normal();
        var values = _kitValues.Of<SentinelTurretValues>();
        // Worked out once, so each strike of this flight deals the same hit.
        _damage = _squadStats.GetKitHit(_driver, VehicleConstants.SENTINEL, values.Dps / 100);
        _buff = values.Buff;
        _way = _landed = 0;
        _listEnemies.Clear();
        Transform.Rotation = Heading.OfUnit(_dir);
        // It would leap over who stands at the muzzle.
        Strike(_startPoint);
    }

    protected override void OnStep()
    {
        // A hop of 2 units in 0.15 seconds makes about 13.3 units a second.
        _way += _distanceMove * GameTime.StepLength / _betweenTime;
        if (_way - _landed >= _distanceMove)
        {
            _landed += _distanceMove;
            // Uses the exact multiple of the hop, not the current place, which may already be past
            // it.
            Land(_startPoint + _dir * _landed);
            // Checked after landing and strictly, so with a range of 8 and hops of 2 it still
            // lands at 8, and last at 10.
            if (_landed > _releaseRange)
            {
                PoolServices.DeSpawnObject(Object);
                return;
            }
        }
        // Half a sine wave for each hop: 0 at both ends and the full height in the middle. Up is
        // negative Z, hence the subtraction below.
        float rise = MathF.Sin((_way - _landed) / _distanceMove * MathF.PI) * _height;
        Transform.Position = _startPoint + _dir * _way - Vector3.UnitZ * rise;
    }

    void Land(Vector3 place)
    {
        PoolServices.SpawnEffect(_hitEffect, place, GameServices.RotIdentity, _scaleFactor);
        AudioManager.Play3DSfxAtPosition(Sound, place);
        Strike(place);
    }

    void Strike(Vector3 place)
    {
        int count = World.Physics.CircleOverlap(place.Flat(), _radius, _targetLayer, _hits);
        // Circles of radius 1.1 set 2 apart overlap, so without the list an enemy between two
        // landings would be hurt twice.
        for (int i = 0; i < count; i++)
            if (_hits[i].Collider.TryGetComponent<ICombat>() is { } combat && _listEnemies.AddUnique(combat)) Hurt(combat);
    }

    void Hurt(ICombat combat)
    {
        combat.TakeDamage(_damage);
        // Only a BaseEnemy gets the buff; other targets just take the damage.
        if (_buff && combat is BaseEnemy enemy) enemy.AddBuff(SENTINEL_BUFF, null, enemy);
    }
}
