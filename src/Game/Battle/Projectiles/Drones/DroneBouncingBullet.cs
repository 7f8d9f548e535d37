/*
 * A child bullet that damages what it touches and flies on; CustomShot, called by SetUpBullet,
 * resets its leaps, and only obstacles turn it.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies through enemies and leaps off walls.</summary>
public sealed class DroneBouncingBullet : DroneSpawnedBullet
{
    [Setting("Most leaps.")] int _maxBounceTime = 2;
    [Setting("Seconds since the shot in which it touches nothing.")] float _ignoreColliderTime = 0.25f;
    [Setting("Seconds.")] float _lifeTime = 3;

    int _bounceCount;

    public override void CustomShot()
    {
        // Replaces the life time of the drone, which SetActive writes.
        AutoReleaseTime = _lifeTime;
        _bounceCount = 0;
        VlyUtil.ShotBullet(this, _speed, MAngle);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_selfTimeCount < _ignoreColliderTime) return;
        ShowExplodeEffect();
        TryHit(contact.Other, 1, Transform.Position);
        // Whatever is not an obstacle leaves its way and its count unchanged.
        if (contact.Other.Object.Layer != Layers.Obstacle) return;
        Transform.Rotation = Heading.OfShot(Vector2.Reflect(Transform.Up.Flat(), contact.Normal).At(0));
        _bounceCount++;
        // With 2 leaps allowed, the third wall ends it.
        if (_bounceCount > _maxBounceTime) PoolServices.DeSpawnBullet(this);
    }
}
