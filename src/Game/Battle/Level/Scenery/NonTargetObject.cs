/*
 * A prop with no health: damage of either kind and solid touches all end in SelfDestroy, whatever
 * their amount, while healing and affects do nothing. _isExploded lets that run once until the
 * object is enabled again. The damaging variant uses the same path and also hurts what touched it,
 * with values read from the blueprint by _id.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Breaks at the first hit or touch. Guns do not aim at it.</summary>
public class NonTargetObject : Component, ICombat
{
    [Setting("Row in the table of static enemies.")] int _id = 15;
    [Setting("It stays where it is.")] bool _persistent;
    [Setting("What is seen when it breaks.", PlaysOnce = true)] SceneObject? _breakEffect;
    [Setting("Size of that effect.")] float _scaleParticle = 1;
    [Setting(Names = "Sound")] string _destroySfxName = "crate_destroyed";
    [Inject] readonly StaticEnemyBlueprint _blueprint;

    bool _isExploded;

    protected DamageInfo ContactDamage => new(_blueprint.GetContactDamage(_id), _blueprint.GetContactDamageByHpPercent(_id), WMGunType.Neutral);

    public bool IsDestroyed() => _isExploded;

    public void SelfDestroy()
    {
        if (_isExploded) return;
        // Set before the effects and the despawn, so that a further hit in the meantime ends at
        // the check above.
        _isExploded = true;
        AudioManager.Play3DSfxAtPosition(_destroySfxName, Transform.Position);
        if (_breakEffect is not null) PoolServices.SpawnEffect(_breakEffect, Transform.Position, GameServices.RotIdentity, _scaleParticle);
        // A persistent one stays in the scene, but takes no further hits while the flag is set.
        if (!_persistent) PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }

    public void TakeDamage(DamageInfo damage) => SelfDestroy();

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass) => SelfDestroy();

    public void TakeHeal(HealInfo heal)
    {
    }

    public void TakeAffect(Type affect)
    {
    }

    public void TakeAffectDamage(DamageInfo damage)
    {
    }

    /// <summary>
    /// A pooled object comes back as the same instance, so the flag must be cleared or it could not
    /// break again.
    /// </summary>
    protected override void OnEnabled() => _isExploded = false;

    /// <summary>Areas that one only passes do not count.</summary>
    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.Trigger) SelfDestroy();
    }
}

/// <summary>Breaks at the first hit or touch, and hurts whatever it touches.</summary>
public sealed class DamagingNonTargetObject : NonTargetObject
{
    protected override void OnTriggerEnter(Contact contact)
    {
        // Asked before the base call, which itself sets the flag: afterwards the answer would
        // always be yes, and nothing would be hurt. So only the touch that breaks it does damage.
        if (IsDestroyed() || contact.Other.Trigger) return;
        base.OnTriggerEnter(contact);
        // The collider may sit on a child, so the search for something that can be hurt goes
        // upwards; scenery without it is left alone.
        contact.Other.Object.GetAbove<ICombat>()?.TakeDamage(ContactDamage);
    }
}
