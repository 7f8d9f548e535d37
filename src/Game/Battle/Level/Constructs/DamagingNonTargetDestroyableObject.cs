/*
 * Settles once at start whether it hurts, and from that its effect and its drops. A touch by the
 * squad then deals the contact damage of its table row; breaking is left to the base class.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Something of the map that may hurt the vehicle that breaks it.</summary>
public sealed class DamagingNonTargetDestroyableObject : NonTargetDestroyableObject, IDanger
{
    [Setting("Whether it hurts is drawn for each one.")] bool _randomDamageOnDeath;
    [Setting("Chance in percent.")] int _rate;
    [Setting("One that hurts drops nothing.")] bool _blockDropItemsIfCauseDamage;
    [Setting] bool _canCauseDamageOnDeath;
    [Setting] SceneObject? _normalExplodeFX;
    [Setting] SceneObject? _damageExplodeFX;

    public DangerArea? Danger => DangerArea.Of(Object.Get<Collider>());

    protected override void OnStarted()
    {
        base.OnStarted();
        // A rate of 0 draws nothing and leaves the flag as it was set.
        if (_randomDamageOnDeath && _rate > 0) _canCauseDamageOnDeath = World.Random.Range(0, 100) < _rate;
        // Follows the blocked drops, not the hurting alone: one that hurts but still drops goes
        // with the normal effect.
        _particlePrefab = BlockDropItems() ? _damageExplodeFX : _normalExplodeFX;
    }

    protected override void OnCollisionEnter(Contact contact)
    {
        if (!_canCauseDamageOnDeath || !contact.Other.IsSquad()) return;
        contact.Other.Object.GetAbove<PlayerCombat>()?.TakeDamage(new DamageInfo(ContactDmg, ContactDmgByHpPercent, WMGunType.Neutral));
    }

    protected override bool BlockDropItems() => _canCauseDamageOnDeath && _blockDropItemsIfCauseDamage;
}
