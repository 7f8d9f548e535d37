/*
 * Both contact callbacks lead to Hit, and _useTrigger decides which of them counts. Hit filters by
 * the tag of the other object, marks the prop as broken, spawns the effect and, for a persistent
 * prop with a broken look, swaps the looks.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A prop that breaks as something runs into it.</summary>
public sealed class HitDestroy : Component
{
    [Setting("Whoever has this tag does it no harm.")] string _ignoreTag = "Player";
    [Setting("It shows its broken look, else it only bursts once.")] bool _isPersistent = true;
    [Setting("What is seen when it breaks.", PlaysOnce = true)] SceneObject? _hitEffect;
    [Setting] SceneObject? _originObject;
    [Setting] SceneObject? _destroyedObject;
    [Setting("Only bosses break it.")] bool _onlyHitBoss;
    [Setting("Whoever enters its area breaks it, else whoever bumps into it.")] bool _useTrigger;
    [Setting("Gone with its whole look.")] Collider? _originCol;

    /// <summary>
    /// Set by the first contact that counts and not reset, so one instance breaks once.
    /// </summary>
    bool _hit;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_useTrigger) Hit(contact);
    }

    protected override void OnCollisionEnter(Contact contact)
    {
        if (!_useTrigger) Hit(contact);
    }

    void Hit(in Contact contact)
    {
        string tag = contact.Other.Object.Tag;
        // With _onlyHitBoss the ignored tag plays no part: only "Boss" gets through. Otherwise
        // everything does except the ignored tag, by default "Player".
        if (_hit || (_onlyHitBoss ? tag != "Boss" : _ignoreTag != "" && tag == _ignoreTag)) return;
        _hit = true;
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
        // Without a broken look to show, the collider and the first look stay as they are.
        if (!_isPersistent || _destroyedObject is null) return;
        _originCol?.Enabled = false;
        _originObject?.Hide();
        _destroyedObject.Show();
    }
}
