namespace Drellix.Game.Battle.Level;

/// <summary>
/// A building of the map that can be shot to pieces: guns aim at it as at an enemy. It has signals of its own; that it exploded,
/// the whole battle hears. It can neither be healed nor burnt.
/// </summary>
[Partner]
public abstract class ADestroyableConstruct : Component, ICombat, IVulnerably
{
    [Setting("Row in the table of static enemies.")] public int ID { get; private set; }
    [Setting("Radius in world units. Guns add it to their range.")] public float Size { get; private set; } = 1;
    [Setting("Its wreck still blocks shots.")] bool _persistent;
    [Setting] Collider _collider2D;

    readonly LoadEnemyHealthSignal _loadEnemyHealthSignal = new();
    IDamageFilter _filter;
    ConstructHealth _health;

    [Inject]
    void Init(SignalBus signalBus, StaticEnemyBlueprint blueprint, IDamageFilter filter)
    {
        Signals = signalBus;
        _filter = filter;
        _health = new ConstructHealth(blueprint.GetHealth(ID), blueprint[ID].DamageWeakness, signalBus);
        Priority = blueprint[ID].Priority;
        ContactDMG = blueprint.GetContactDamage(ID);
        ContactDMGByPercent = blueprint.GetContactDamageByHpPercent(ID);
    }

    /// <summary>Added to the score by which the squad's guns choose.</summary>
    public float Priority { get; private set; }

    /// <summary>What touching it costs.</summary>
    public float ContactDMG { get; private set; }

    /// <summary>The same in percent of the victim's health.</summary>
    public float ContactDMGByPercent { get; private set; }

    public float MaxHealth => _health.MaxValue;

    public float Health => _health.Value;

    public Transform ColliderTarget => _collider2D.Transform;

    protected SignalBus Signals { get; private set; }

    public virtual Transform GetColliderTarget() => ColliderTarget;

    public bool IsDestroyed() => _health.IsGone;

    public void SetActive(bool isOn)
    {
        if (Object.IsSwitchedOn != isOn) Object.SetActive(isOn);
    }

    public void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        _health.Hit(damage, _filter, Transform.Position);
        OpenIfGone();
        if (IsDestroyed()) Explode(damage.killedBy);
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
        if (MaxHealth * healthPercent / 100 > 0) TakeDamage(new DamageInfo(0, healthPercent, damageClass, killedBy));
    }

    /// <summary>Ends it without an explosion that others hear, for events of a level.</summary>
    public void ForceDestroy()
    {
        _health.Lose(MaxHealth);
        OpenIfGone();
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

    protected override void OnStarted()
    {
        _loadEnemyHealthSignal.maxHealth = MaxHealth;
        Signals.Fire(_loadEnemyHealthSignal);
    }

    /// <summary>Breaks it at once, whatever its health.</summary>
    protected void Break(KilledBy killedBy)
    {
        if (IsDestroyed()) return;
        _health.Lose(float.PositiveInfinity);
        OpenIfGone();
        Explode(killedBy);
    }

    /// <summary>What else happens when it is destroyed.</summary>
    protected virtual void OnExploded(KilledBy killedBy)
    {
    }

    void Explode(KilledBy killedBy)
    {
        Signals.Fire(new ConstructionExplodeSignal { construct = this, killedBy = killedBy });
        Object.Layer = Layers.Obstacle;
        OnExploded(killedBy);
    }

    void OpenIfGone()
    {
        if (IsDestroyed() && !_persistent) _collider2D.Enabled = false;
    }
}

public sealed class ConstructionExplodeSignal
{
    public ADestroyableConstruct construct = null!;
    public KilledBy killedBy;
}
