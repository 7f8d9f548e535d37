/*
 * Flies a shell along a curve of three points and deals area damage at its end. Shoot keeps the
 * points and sets the progress to 0, then OnStep advances it and Place moves the shell. At 1,
 * Explode deals the damage, plays the effects and gives the bullet back to its pool.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>An enemy's shell that flies a curve and bursts where it lands, which a mark on the ground tells before.</summary>
public sealed class TroopCanonBullet : DrellixBullet, IBezierBullet, IDanger
{
    const string Sound = "grenade_explode";

    [Setting("World units.")] float _explodeRange = 2;
    [Setting("The shell.")] Transform _bulletVisual;
    [Setting("The mark where it lands.")] Transform _targetPad;
    [Setting("Seconds of its flight.")] float _flyTime = 1.2f;

    readonly Vector3[] _points = new Vector3[3];
    /// <summary>
    /// Share of the flight, from 0 to 1; it begins at 1 so that OnStep does nothing before the
    /// first Shoot.
    /// </summary>
    float _flown = 1;

    public DangerArea? Danger => DangerArea.At(_points[2].Flat(), _explodeRange);

    /// <param name="deltaTime">Its own time counts, whatever the way.</param>
    public void Shoot(float deltaTime, Vector3[] points)
    {
        IBezierBullet.Keep(points, _points);
        _flown = 0;
        Place();
    }

    protected override void OnStep()
    {
        if (_flown >= 1) return;
        // A step of 0.03 seconds in a flight of 1.2 adds 0.025; the cap lets the last step end
        // exactly on the landing point.
        _flown = MathF.Min(1, _flown + GameTime.StepLength / _flyTime);
        Place();
        if (_flown >= 1) Explode();
    }

    void Place()
    {
        var before = Transform.Position;
        Transform.Position = Vectors.Bezier(_points, _flown);
        _targetPad.Position = _points[2];
        var way = Transform.Position - before;
        // A step without movement gives no direction, so the old rotation stays.
        if (way.HasDirection()) _bulletVisual.Rotation = Rotations.Look(way, -Vector3.UnitZ);
    }

    void Explode()
    {
        BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
        World.Shakes.Short3D(0.125f, 15, 4);
        AudioManager.Play3DSfxAtPosition(Sound, Transform.Position);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }
}
