/*
 * Leaves its flight to a Grenade. Shoot copies the control points and starts it; OnStep then calls
 * Fly until the curve is covered, Lie until the fuse has burnt, and Explode, which gives the
 * bullet back to the pool.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Lies for a moment where it lands, in a growing circle, before it goes off.</summary>
public sealed class EnemyGrenadeBullet : DrellixBullet, IBezierBullet, IDanger
{
    /// <summary>Seconds, when whoever throws it gives it none.</summary>
    const float UsualFlight = 1.2f;

    [Setting("Seconds from its landing to the blast.")] float _timing = 1.2f;
    [Setting("World units.")] float _explodeRange = 2;
    [Setting("Turns in flight.")] Transform _rotateBody;
    [Setting("Degrees in a physics step.")] Vector3 _rotateSpeed = new(14, 0, 5);
    [Setting("The whole circle of the blast.")] SceneObject? _range;
    [Setting("Grows up to it.")] SceneObject? _rangeCo;

    Grenade _grenade;

    public DangerArea? Danger => DangerArea.At(Transform.Position.Flat(), _explodeRange);

    public void Shoot(float deltaTime, Vector3[] points)
    {
        IBezierBullet.Keep(points, _grenade.Points);
        // Without a pace the curve takes UsualFlight: at a step of 0.02 s each step covers 0.02 /
        // 1.2, a sixtieth.
        _grenade.Throw(deltaTime > 0 ? deltaTime : GameTime.StepLength / UsualFlight, _rotateSpeed);
    }

    protected override void OnCreated() => _grenade = new Grenade(Transform, _rotateBody, _range, _rangeCo);

    protected override void OnStep()
    {
        // The step that lands it only flies; the fuse counts from the next one.
        if (_grenade.IsFlying) _grenade.Fly();
        else if (_grenade.Lie(_timing)) Explode();
    }

    void Explode()
    {
        _grenade.Explode(_explodeRange, _bulletDamage, _hitEffect, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }
}
