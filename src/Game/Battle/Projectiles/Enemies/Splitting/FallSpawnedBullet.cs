/*
 * Throws a child onto a random spot nearby and sets off a blast there after a fuse. CustomShot
 * lays out a curve of three points and throws the grenade; OnStep then flies it, lets it lie and
 * explodes it, in that order. UpdateMove is empty, so the inherited flight does not move it as
 * well.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hops to a place nearby, lies there for a moment in a growing circle, and goes off.</summary>
public sealed class FallSpawnedBullet : EnemySpawnedBullet
{
    [Setting("Seconds in the air.")] float _flyTime = 3;
    [Setting("World units by which the middle of its way is lifted.")] float _height = 1;
    [Setting("World units to each side within which it comes down.")] float _fallRange = 2;
    [Setting("Seconds from its landing to the blast.")] float _timing = 1.5f;
    [Setting("World units.")] float _explodeRange = 1;
    [Setting("Turns in flight.")] Transform _rotateBody;
    [Setting("Shown as it lands.", PlaysOnce = true)] SceneObject? _warningParticle;
    [Setting("The whole circle of the blast.")] SceneObject? _range;
    [Setting("Grows up to it.")] SceneObject? _rangeCo;
    [Setting(PlaysOnce = true)] SceneObject? _explosionEffectPrefab;

    Grenade _grenade;
    float _fuse;
    bool _isFalling;

    /// <param name="time">Seconds from its landing to the blast, for this flight.</param>
    public void SetTimeExplode(float time) => _fuse = time;

    public override void CustomShot()
    {
        var from = Transform.Position;
        // From (3, 4) with a range of 2 it lands between 1 and 5 in x and between 2 and 6 in y, at
        // height 0.
        var to = new Vector3(from.X + World.Random.Range(-_fallRange, _fallRange), from.Y + World.Random.Range(-_fallRange, _fallRange), 0);
        _grenade.Points[0] = from;
        // Up is negative z: from -2 to 0 with a height of 1, the middle lies at -2.
        _grenade.Points[1] = (from + to) / 2 - Vector3.UnitZ * _height;
        _grenade.Points[2] = to;
        // The first argument is the share of the flight that one physics step covers.
        _grenade.Throw(GameTime.StepLength / _flyTime, new Vector3(30, 0, 0) + World.Random.InSphere() * 10);
        _isFalling = true;
    }

    /// <summary>It moves in physics steps.</summary>
    public override void UpdateMove(float deltaTime)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _grenade = new Grenade(Transform, _rotateBody, _range, _rangeCo);
    }

    protected override void OnEnabled()
    {
        // Each activation restores the default, so SetTimeExplode has to come after it.
        _fuse = _timing;
        _isFalling = false;
        _grenade.ShowRange(false);
    }

    protected override void OnStep()
    {
        if (!_isFalling) return;
        if (_grenade.IsFlying) Fly();
        else if (_grenade.Lie(_fuse)) Explode();
    }

    void Fly()
    {
        _grenade.Fly();
        // Fly has just been called on a flying grenade, so this holds only in the step that lands
        // it.
        if (!_grenade.IsFlying && _warningParticle is not null) PoolServices.SpawnEffect(_warningParticle, Transform.Position, GameServices.RotIdentity);
    }

    void Explode()
    {
        _grenade.Explode(_explodeRange, _bulletDamage, _explosionEffectPrefab, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }
}
