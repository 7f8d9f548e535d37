namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hops to a place nearby, lies there for a moment in a growing circle, and goes off.</summary>
public sealed class FallSpawnedBullet : EnemySpawnedBullet
{
    const string Sound = "grenade_explode";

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

    readonly Vector3[] _points = new Vector3[3];
    Vector3 _rotateSpeed;
    float _fuse, _flown, _lying;
    bool _isFalling;

    /// <param name="time">Seconds from its landing to the blast, for this flight.</param>
    public void SetTimeExplode(float time) => _fuse = time;

    public override void CustomShot()
    {
        var from = Transform.Position;
        var to = new Vector3(from.X + World.Random.Range(-_fallRange, _fallRange), from.Y + World.Random.Range(-_fallRange, _fallRange), 0);
        _points[0] = from;
        _points[1] = (from + to) / 2 - Vector3.UnitZ * _height;
        _points[2] = to;
        _rotateSpeed = new Vector3(30, 0, 0) + World.Random.InSphere() * 10;
        _flown = 0;
        _lying = 0;
        _isFalling = true;
    }

    /// <summary>It moves in physics steps.</summary>
    public override void UpdateMove(float deltaTime)
    {
    }

    protected override void OnEnabled()
    {
        _fuse = _timing;
        _isFalling = false;
        ShowRange(false);
    }

    protected override void OnStep()
    {
        if (!_isFalling) return;
        if (_flown < 1) Fly();
        else Lie();
    }

    void Fly()
    {
        _flown = MathF.Min(1, _flown + GameTime.StepLength / _flyTime);
        Transform.Position = Vectors.Bezier(_points, _flown);
        _rotateBody.LocalRotation *= Rotations.FromEuler(_rotateSpeed);
        if (_flown < 1) return;
        ShowRange(true);
        if (_warningParticle is not null) PoolServices.SpawnEffect(_warningParticle, Transform.Position, GameServices.RotIdentity);
    }

    void Lie()
    {
        _lying += GameTime.StepLength;
        _rangeCo?.Transform.LocalScale = new Vector3(MathF.Max(0.01f, MathF.Min(1, _lying / _fuse)));
        if (_lying > _fuse) Explode();
    }

    void Explode()
    {
        BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
        AudioManager.Play3DSfxAtPosition(Sound, Transform.Position);
        World.Shakes.Short3D(0.125f, 15, 4);
        if (_explosionEffectPrefab is not null) PoolServices.SpawnEffect(_explosionEffectPrefab, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }

    void ShowRange(bool isOn)
    {
        _range?.SetActive(isOn);
        _rangeCo?.SetActive(isOn);
        _rangeCo?.Transform.LocalScale = new Vector3(0.01f);
    }
}
