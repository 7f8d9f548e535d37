namespace Drellix.Game.Battle.Level;

/// <summary>
/// A building of the map that can be shot to pieces: guns aim at it as at an enemy. It has signals of its own; that it exploded,
/// the whole battle hears. It can neither be healed nor burnt.
/// </summary>
[Coming, Partner]
public abstract class ADestroyableConstruct : Component, ICombat, IVulnerably
{
    [Setting("Row in the table of static enemies.")] int _id;
    [Setting("Radius in world units. Guns add it to their range.")] float _size = 1;
    [Setting("Its wreck still blocks shots.")] bool _persistent;
    [Setting] Collider _collider2D;

    protected SignalBus _signalBus;
    readonly LoadEnemyHealthSignal _loadEnemyHealthSignal = new();
    readonly EnemyHealthChangeSignal _enemyHealthChangeSignal = new();
    IDamageFilter _filter;
    WMGunType[] _weakness;

    [Inject]
    void Init(SignalBus signalBus, StaticEnemyBlueprint blueprint, IDamageFilter filter)
    {
        _signalBus = signalBus;
        _filter = filter;
        MaxHealth = blueprint.GetHealth(_id);
        Health = MaxHealth;
        _weakness = blueprint[_id].DamageWeakness;
        Priority = blueprint[_id].Priority;
    }

    public int ID => _id;

    public float Size => _size;

    /// <summary>Added to the score by which the squad's guns choose.</summary>
    public float Priority { get; private set; }

    public float MaxHealth { get; private set; }

    public float Health { get; private set; }

    public Transform ColliderTarget => _collider2D.Transform;

    public virtual Transform GetColliderTarget() => ColliderTarget;

    public virtual bool IsDestroyed() => Health <= 0;

    public void SetActive(bool isOn)
    {
        if (Object.IsSwitchedOn != isOn) Object.SetActive(isOn);
    }

    public virtual void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = _filter.EnemyGetFilteredDamage(DamageServices.DamageOut(damage, MaxHealth, out int state, _weakness));
        Health -= taken;
        _signalBus.Fire<EnemyHitSignal>();
        FireHealthSignal();
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(taken, true, Transform.Position, damage.damageType, state);
        if (IsDestroyed()) Explode(damage.killedBy);
    }

    public virtual void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
        if (MaxHealth * healthPercent / 100 > 0) TakeDamage(new DamageInfo(0, healthPercent, damageClass, killedBy));
    }

    /// <summary>Ends it without an explosion that others hear, for events of a level.</summary>
    public virtual void ForceDestroy()
    {
        Health = 0;
        FireHealthSignal();
    }

    public virtual void TakeHeal(HealInfo heal)
    {
    }

    public virtual void TakeAffect(Type affect)
    {
    }

    public virtual void TakeAffectDamage(DamageInfo damage)
    {
    }

    protected override void OnStarted()
    {
        _loadEnemyHealthSignal.maxHealth = MaxHealth;
        _signalBus.Fire(_loadEnemyHealthSignal);
    }

    void Explode(KilledBy killedBy)
    {
        _signalBus.Fire(new ConstructionExplodeSignal { construct = this, killedBy = killedBy });
        Object.Layer = Layers.Obstacle;
    }

    void FireHealthSignal()
    {
        _enemyHealthChangeSignal.currentHealth = Health;
        _enemyHealthChangeSignal.maxHealth = MaxHealth;
        _signalBus.Fire(_enemyHealthChangeSignal);
        if (IsDestroyed() && !_persistent) _collider2D.Enabled = false;
    }
}

public sealed class ConstructionExplodeSignal
{
    public ADestroyableConstruct construct = null!;
    public KilledBy killedBy;
}
