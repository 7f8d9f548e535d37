/*
 * Keeps the health of a thing that breaks without being aimed at. Shots and ramming both end in
 * AfterHit, which does nothing while health is left; after that come the sound, the effect, the
 * signal about its end and the removal. Health, damage filter and contact damage come from Init,
 * which must have run before a hit can be taken. Subclasses may swap the effect and hold back
 * drops.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A crate, barrel or fence that breaks but is no target of guns.</summary>
[Partner]
public class NonTargetDestroyableObject : Component, ICombat, IKnockBack
{
    [Setting("Row in the table of static enemies.")] public int ID { get; private set; }
    [Setting("What is left of it still blocks shots.")] bool _persistent;
    [Setting] Collider _collider2D;
    [Setting("It goes with an effect.")] bool _explode = true;
    [Setting("The effect.", PlaysOnce = true)] protected SceneObject? _particlePrefab;
    [Setting(Names = "Sound")] string _destroySfxName = "crate_destroyed";
    [Setting(Names = "Sound")] string _knockBackSfxName = "crate_impact";

    SignalBus _signalBus;
    IDamageFilter _filter;
    ConstructHealth _health;

    [Inject]
    void Init(SignalBus signalBus, StaticEnemyBlueprint blueprint, IDamageFilter filter)
    {
        _signalBus = signalBus;
        _filter = filter;
        _health = new ConstructHealth(blueprint.GetHealth(ID), blueprint[ID].DamageWeakness, signalBus);
        ContactDmg = blueprint.GetContactDamage(ID);
        ContactDmgByHpPercent = blueprint.GetContactDamageByHpPercent(ID);
    }

    protected float ContactDmg { get; private set; }

    protected float ContactDmgByHpPercent { get; private set; }

    public bool IsDestroyed() => _health.IsGone;

    public void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        _health.Hit(damage, _filter, Transform.Position);
        AfterHit(_destroySfxName);
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
        // The product only serves as a test: 10 percent of 200 is 20, so it goes on, but what is
        // passed is the 10. Zero or less is dropped and does not count as a hit.
        if (_health.MaxValue * healthPercent / 100 > 0) TakeDamage(new DamageInfo(0, healthPercent, damageClass, killedBy));
    }

    public void KnockBack()
    {
        if (IsDestroyed()) return;
        // More than it can have: the value becomes minus infinity. Unlike Hit, this shows no
        // damage number.
        _health.Lose(float.PositiveInfinity);
        AfterHit(_knockBackSfxName);
    }

    public void TakeHeal(HealInfo heal)
    {
    }

    public void TakeAffect(Type affect)
    {
    }

    public void TakeAffectDamage(DamageInfo damage)
    {
    }

    /// <summary>Nothing falls out of it.</summary>
    protected virtual bool BlockDropItems() => false;

    void AfterHit(string endSound)
    {
        if (!IsDestroyed()) return;
        if (!_persistent) _collider2D.Enabled = false;
        AudioManager.Play2DSfx(endSound);
        SelfDestroy();
    }

    /// <summary>Whatever broke it, it counts as rammed: all that the squad breaks may drop something.</summary>
    void SelfDestroy()
    {
        if (_explode && _particlePrefab is not null) PoolServices.SpawnEffect(_particlePrefab, Transform.Position, GameServices.RotIdentity);
        // Sent before the object is destroyed, so that listeners can still ask it for its place.
        _signalBus.Fire(new NonTargetDestroyableObjectDestroyedSignal
        {
            theObject = this,
            killedBy = KilledBy.PlayerTackle,
            blockDropItems = BlockDropItems()
        });
        Object.Destroy();
    }
}

public sealed class NonTargetDestroyableObjectDestroyedSignal
{
    public NonTargetDestroyableObject theObject = null!;
    public KilledBy killedBy;
    public bool blockDropItems;
}
