/*
 * Moves a bullet along a three-point curve, and lets two such bullets share one blast. Shoot takes
 * the points over and starts the clock; UpdateMove then turns the elapsed time into a place on the
 * curve. A linked pair flies the same way, but its EndFlight checks a flag on the partner, so that
 * the one that ends later adds no second blast.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies a curve of three points in the time that its table gives it.</summary>
public class BezierSpawnableBullet : AMarkedSpawnableBullet, IBezierBullet
{
    readonly Vector3[] _listBezierPoint = new Vector3[3];

    public void Shoot(float deltaTime, Vector3[] points)
    {
        if (_shooting) return;
        _shooting = true;
        _selfTimeCount = 0;
        IBezierBullet.Keep(points, _listBezierPoint);
        Mark(_listBezierPoint[^1]);
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        // Comes before the move, so that a bullet with a set time is here below the end of its
        // curve: 0.5 seconds of 2 give a share of 0.25.
        if (ResolveRelease()) return;
        var before = Transform.Position;
        Transform.Position = Vectors.Bezier(_listBezierPoint, _selfTimeCount / AutoReleaseTime);
        var way = (Transform.Position - before).Flat();
        // A step without a direction on the ground keeps the last heading.
        if (way.HasDirection())
        {
            MAngle = Angles.FromUp(way);
            Transform.Rotation = Heading.OfShot(MAngle);
        }
        Mark(_listBezierPoint[^1]);
    }
}

/// <summary>One of a pair. The first of them to end its flight bursts, where both have met.</summary>
public sealed class LinkedBezierSpawnableBullet : BezierSpawnableBullet
{
    const string Sound = "grenade_explode";

    [Setting("World units.")] float explodeRange = 1.5f;
    [Setting] SceneObject? lastExplodeEffect;

    public LinkedBezierSpawnableBullet? linkedBullet;
    bool _exploded;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        if (isActive) _exploded = false;
    }

    protected override void EndFlight()
    {
        if (Splits(BulletSpawnedTime.OnLifeTimeEnd)) SpawnBullet();
        Explode();
        PoolServices.DeSpawnBullet(this);
    }

    void Explode()
    {
        // Set even if the partner has burst already. With no partner the bullet bursts alone.
        _exploded = true;
        if (linkedBullet is { _exploded: true }) return;
        if (lastExplodeEffect is not null) PoolServices.SpawnEffect(lastExplodeEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        World.Shakes.Short3D(0.2f, 10, 3);
        AudioManager.Play3DSfxAtPosition(Sound, Transform.Position);
        BulletServices.DealExplodeDamage(Transform.Position, explodeRange, _bulletDamage);
    }
}
