/*
 * A short-lived pellet that takes speed and life time from its own settings instead of the squad's
 * stats; the squad counts only for the damage of a hit.
 */
namespace Drellix.Game.Battle.Projectiles;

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
        AutoReleaseTime = _lifeTime;
        _speed = _flySpeed;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
        // An obstacle ends the pellet and takes no damage. Anything else is hit at factor 1, with
        // no debuff, and the pellet flies on.
        if (contact.Other.Object.Layer == Layers.Obstacle) PoolServices.DeSpawnBullet(this);
        else _squad.HitByShot(contact.Other, 1, Transform.Position);
    }
}
