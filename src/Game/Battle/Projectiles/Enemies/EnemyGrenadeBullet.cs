namespace Drellix.Game.Battle.Projectiles;

/// <summary>Lies for a moment where it lands, in a growing circle, before it goes off.</summary>
public sealed class EnemyGrenadeBullet : DrellixBullet, IBezierBullet, IDanger
{
    const string Sound = "grenade_explode";
    /// <summary>Seconds, when whoever throws it gives it none.</summary>
    const float UsualFlight = 1.2f;

    [Setting("Seconds from its landing to the blast.")] float _timing = 1.2f;
    [Setting("World units.")] float _explodeRange = 2;
    [Setting("Turns in flight.")] Transform _rotateBody;
    [Setting("Degrees in a physics step.")] Vector3 _rotateSpeed = new(14, 0, 5);
    [Setting("The whole circle of the blast.")] SceneObject? _range;
    [Setting("Grows up to it.")] SceneObject? _rangeCo;

    readonly Vector3[] _points = new Vector3[3];
    float _flown, _flownInStep, _lying;

    public DangerArea? Danger => DangerArea.At(Transform.Position.Flat(), _explodeRange);

    public void Shoot(float deltaTime, Vector3[] points)
    {
        IBezierBullet.Keep(points, _points);
        _flownInStep = deltaTime > 0 ? deltaTime : GameTime.StepLength / UsualFlight;
        _flown = 0;
        _lying = 0;
        ShowRange(false);
    }

    protected override void OnStep()
    {
        if (_flown < 1) Fly();
        else Lie();
    }

    void Fly()
    {
        _flown = MathF.Min(1, _flown + _flownInStep);
        Transform.Position = Vectors.Bezier(_points, _flown);
        _rotateBody.LocalRotation *= Rotations.FromEuler(_rotateSpeed);
        if (_flown >= 1) ShowRange(true);
    }

    void Lie()
    {
        _lying += GameTime.StepLength;
        _rangeCo?.Transform.LocalScale = new Vector3(MathF.Min(1, _lying / _timing));
        if (_lying >= _timing) Explode();
    }

    void Explode()
    {
        BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
        AudioManager.Play3DSfxAtPosition(Sound, Transform.Position);
        World.Shakes.Short3D(0.125f, 15, 4);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }

    void ShowRange(bool isOn)
    {
        _range?.SetActive(isOn);
        _rangeCo?.SetActive(isOn);
        _rangeCo?.Transform.LocalScale = new Vector3(0.01f);
    }
}
