/*
 * Takes speed and life time from the vehicle's current stats when switched on, and on contact
 * deals that vehicle's shot damage. A contact runs in a fixed order: split, effect, damage, then
 * release to the pool unless the bullet pierces. HitByShot in PlayerShots does the damage for
 * other bullets as well.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>The squad's kind of pattern bullet: it has the numbers of the vehicle on the field.</summary>
[Coming]
public class PlayerBullet : VlyBullet
{
    [Setting("What is seen of it.")] SceneObject _visual;
    [Setting(PlaysOnce = true)] SceneObject? _hitEffect;
    [Setting("Flies on through what it hits.")] bool _piercing;
    [Setting("Splits at each thing that it flies through.")] bool _canSplit;
    [Setting("Template of what it splits into.")] protected SceneObject? _splitBullet;
    [Inject] readonly SquadStats _squad;

    bool _isActive;

    public override bool IsActive => _isActive;

    public override void SetActive(bool isActive)
    {
        _isActive = isActive;
        _visual.SetActive(isActive);
        // Stats are read again at each switching on, so a reused bullet gets the values of that
        // moment.
        if (!isActive) return;
        _useAutoRelease = true;
        _speed = _squad.CurrentTotalStats.bulletSpeed.Value;
        AutoReleaseTime = _squad.CurrentTotalStats.lifeTime.Value;
    }

    protected virtual void SpawnSplitBullet()
    {
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // Comes first, while the bullet still has its place and angle for the parts to start from.
        if (_piercing && _canSplit) SpawnSplitBullet();
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
        _squad.HitByShot(contact.Other, 1, Transform.Position);
        // An obstacle stops even a piercing bullet, though one that can split has already done so
        // by then.
        if (!_piercing || contact.Other.Object.Layer == Layers.Obstacle) PoolServices.DeSpawnBullet(this);
    }
}

static class PlayerShots
{
    /// <summary>A shot of the vehicle on the field, for whom the collider belongs to.</summary>
    public static void HitByShot(this SquadStats squad, Collider collider, float multiplier, Vector3 place)
    {
        // A collider without ICombat, or whose owner is already destroyed, takes nothing, so
        // callers may pass whatever they touched.
        if (collider.TryGetComponent<ICombat>() is { } combat && !combat.IsDestroyed())
            combat.TakeDamage(DamageServices.CreateDamageByPlayerShot(multiplier, squad.CurrentTotalStats, place));
    }
}
