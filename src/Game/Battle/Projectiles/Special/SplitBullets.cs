/*
 * Adds further bullets for the squad. SpawnedBullet builds on PlayerBullet: it is fired at a given
 * angle, can ignore one collider and can release two parts on contact. StopBullet extends it with
 * a timed flight, a halt and a collider that wakes late. PlayerBulletSerialized stands apart, with
 * speed and life time from its own settings, but deals damage through the same HitByShot.
 * SetActive prepares their speed and timing, so it has to run before the shot.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Comes out of another bullet, and may part once more.</summary>
public class SpawnedBullet : PlayerBullet
{
    [Setting("Degrees to each side.")] float _angleSplit = 30;

    Collider? _exceptCollider2D;

    /// <summary>It passes this one until it has touched another.</summary>
    public void SetExceptCollider(Collider collider) => _exceptCollider2D = collider;

    /// <summary>
    /// Fires at the speed that SetActive left in _speed.
    /// </summary>
    public void CustomShot(float angle) => VlyUtil.ShotBullet(this, _speed, angle);

    protected override void SpawnSplitBullet()
    {
        if (_splitBullet is null) return;
        // Runs for -1 and 1: a bullet flying at 90 degrees with a split of 30 sends parts at 60
        // and 120, none straight on.
        for (int side = -1; side <= 1; side += 2)
            if (PoolServices.SpawnBullet(_splitBullet, Transform.Position) is SpawnedBullet part) part.CustomShot(MAngle + side * _angleSplit);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // The ignored collider causes no damage, effect or split. Any other contact lifts the
        // exception before it is handled, so the first collider can be hit later.
        if (contact.Other == _exceptCollider2D) return;
        _exceptCollider2D = null;
        base.OnTriggerEnter(contact);
    }
}

/// <summary>Stops after a short way, and lies in wait there.</summary>
public sealed class StopBullet : SpawnedBullet
{
    /// <summary>Seconds in which it touches nothing.</summary>
    const float HarmlessTime = 0.5f;

    [Setting("Seconds of its flight.")] float _timeToStop = 0.5f;
    [Setting("Seconds for which it then lies there.")] float _timeIdle = 1;
    [Setting("World units a second.")] float _flySpeed = 10;
    [Setting] Collider _collider2D;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        // Must follow the base call, which sets speed and life time from the stats. With 0.5
        // seconds of flight and 1 of rest the bullet lasts 1.5.
        _speed = _flySpeed;
        AutoReleaseTime = _timeToStop + _timeIdle;
        _collider2D.Enabled = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        // The base move may have ended the bullet; going on would switch its collider back on.
        if (!_shooting) return;
        // Counts from the shot, not from the halt: with a _timeToStop of 1 it could already hit
        // from 0.5 seconds on, while still flying.
        _collider2D.Enabled = _selfTimeCount >= HarmlessTime;
        if (_selfTimeCount >= _timeToStop) Stop();
    }

    public void Stop() => _speed = 0;

    /// <summary>
    /// Left empty so that this bullet releases no parts, even where its settings allow a split.
    /// </summary>
    protected override void SpawnSplitBullet()
    {
    }
}

/// <summary>A pellet that flies for a moment, through everybody.</summary>
public sealed class PlayerBulletSerialized : VlyBullet
{
    [Setting("What is seen of it.")] SceneObject bullet;
    [Setting(PlaysOnce = true)] SceneObject? _hitEffect;
    [Setting("Seconds.")] float _lifeTime = 0.15f;
    [Setting("World units a second.")] float _flySpeed = 18;
    [Inject] readonly SquadStats _squad;

    bool _isActive;

    public override bool IsActive => _isActive;

    public override void SetActive(bool isActive)
    {
        _isActive = isActive;
        bullet.SetActive(isActive);
        _useAutoRelease = true;
        // Life time and speed together set its reach: 0.15 seconds at 18 units a second is about
        // 2.7 units.
        AutoReleaseTime = _lifeTime;
        _speed = _flySpeed;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
        // An obstacle ends the pellet and takes no damage; anything else is handed to HitByShot
        // and the pellet flies on.
        if (contact.Other.Object.Layer == Layers.Obstacle) PoolServices.DeSpawnBullet(this);
        else _squad.HitByShot(contact.Other, 1, Transform.Position);
    }
}
