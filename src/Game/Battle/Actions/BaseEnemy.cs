/*
 * Keeps the health of one enemy and turns hits, heals and death into signals for the rest of the
 * unit. Enabling the unit binds its health and defence from the blueprint, so injection has to
 * come first. TakeDamage and TakeAffectDamage both go through ApplyDamage, which does the sums and
 * takes the health away, and both call Die when nothing is left. Death is no state of its own:
 * IsDestroyed reads it from the health, and both kinds of damage turn back at once when it holds.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Actions;

/// <summary>An enemy unit. So far it takes hits, heals and dies; its script and its brain are to come.</summary>
[Coming]
public class BaseEnemy : BuffHolder, ICombat, IVulnerably
{
    /// <summary>Share of health below which a squad with the power to execute kills at once.</summary>
    const float BossExecuteShare = 0.1f, ExecuteShare = 0.25f;

    /// <summary>So much damage is a trick of the rules, and no number to show.</summary>
    const float MostShownDamage = 9e7f;

    [Setting("Row of the unit in the tables of enemies and bosses.")] int _id;
    [Setting("A boss withstands more.")] bool _isBoss;
    [Setting("World units from the ground to its top.")] float _enemyHeight = 1.9f;
    [Setting("Where bullets aim.")] Transform? _colliderTarget;

    readonly EnemyCombat _combat = new();
    /// <summary>
    /// These signal objects are filled anew and fired again each time, so a listener should read
    /// the values at once and not hold on to the object.
    /// </summary>
    readonly LoadEnemyHealthSignal _loadEnemyHealthSignal = new();
    readonly EnemyHealthChangeSignal _enemyHealthChangeSignal = new();
    readonly EnemyGotDmgSignal _enemyGotDmgSignal = new();

    SignalBus _signal = null!;
    EnemyBlueprint _blueprint = null!;
    IDamageFilter _filter = null!;
    bool _execute;

    [Inject]
    void Constructor(SignalBus signal, EnemyBlueprint blueprint, IDamageFilter filter, EnemyStatLevelModifier enemyStatLevelModifier)
    {
        (_signal, _blueprint, _filter) = (signal, blueprint, filter);
        // Extra health is handed over at injection, ahead of the Bind in OnEnabled; zero or less
        // adds nothing.
        if (enemyStatLevelModifier.HealthAdditional > 0) _combat.AddRuntimeBuffHealth(enemyStatLevelModifier.HealthAdditional);
    }

    public int Id { get => _id; init => _id = value; }

    public bool IsBoss { get => _isBoss; init => _isBoss = value; }

    public float EnemyHeight => _enemyHeight;

    public float Health => _combat.Health;

    public float MaxHealth => _combat.MaxHealth;

    /// <summary>
    /// Falls back on the unit's own transform when no target part is set.
    /// </summary>
    public Transform GetColliderTarget() => _colliderTarget ?? Transform;

    public bool IsDestroyed() => Health <= 0;

    public EnemyRecord GetEnemyRecord() => _blueprint[_id];

    protected override void OnCreated()
    {
        base.OnCreated();
        // The last signal received decides, so the power to execute can be taken away again.
        _signal.Subscribe<PlayerExecuteSignal>(signal => _execute = signal.execute);
    }

    /// <summary>One that died comes back whole.</summary>
    protected override void OnEnabled()
    {
        // Runs at each enabling, so a unit taken from a pool gets its table values back.
        _combat.Bind(_blueprint.GetHealth(_id), GetEnemyRecord().Def, GetEnemyRecord().DamageWeakness);
        AnnounceHealth();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Repeats what OnEnabled announced, so that a listener which subscribed in between learns
        // the maximum health too.
        AnnounceHealth();
    }

    public virtual void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        // Looks at the health before this hit, and the size of the hit plays no part. With 1000
        // maximum health a boss is executed at 100 or less, another unit at 250 or less.
        if (_execute && Health <= MaxHealth * (IsBoss ? BossExecuteShare : ExecuteShare))
        {
            DeadExecute(damage.killedBy);
            return;
        }
        float taken = ApplyDamage(damage, out int state);
        // Only the number on screen is held back; the damage itself has been taken in full.
        if (taken < MostShownDamage) ShowDamage(taken, damage.damageType, state);
        _signal.Fire<EnemyHitSignal>();
        FireHealthSignal();
        // Comes after the health signal, so listeners are sent the final health before
        // EnemyDieSignal.
        if (IsDestroyed()) Die(damage.killedBy);
        _enemyGotDmgSignal.Dmg = taken;
        _signal.Fire(_enemyGotDmgSignal);
    }

    /// <summary>
    /// The quieter way to lose health: it neither checks for an execution nor fires EnemyHitSignal
    /// or EnemyGotDmgSignal, but it can still kill.
    /// </summary>
    public virtual void TakeAffectDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        ShowDamage(ApplyDamage(damage, out int state), damage.damageType, state);
        FireHealthSignal();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
        // The product is just a test that there is something to take; the hit carries the
        // percentage itself. With 200 maximum health, 5 percent gives 10, so the hit goes ahead,
        // while 0 percent is dropped without a signal.
        if (MaxHealth * healthPercent / 100 > 0) TakeDamage(new DamageInfo(0, healthPercent, damageClass, killedBy));
    }

    public virtual void TakeAffect(Type affect)
    {
    }

    public void TakeHeal(HealInfo heal)
    {
        _combat.Healing(heal);
        FireHealthSignal();
    }

    /// <summary>Changes the defence.</summary>
    /// <param name="flat">Points, up to the defence of the table.</param>
    /// <param name="percent">Of the defence of the table.</param>
    public void UpdateDef(float flat, float percent)
    {
        if (flat != 0) _combat.UpdateFlatDef(flat);
        if (percent != 0) _combat.UpdateDefByPercent(percent);
    }

    /// <summary>What the unit itself makes of a hit, before its defence.</summary>
    protected virtual float AfterDefend(float damageIncome) => damageIncome;

    /// <summary>
    /// Buffs that wait for this death are triggered before they are ended, as an ended one could no
    /// longer answer. The signal goes out last, after the buff calls.
    /// </summary>
    protected virtual void Die(KilledBy killedBy)
    {
        this.TriggerBuffs(BuffEventType.OnSelfEnemyDie);
        this.EndBuffs(BuffEventType.OnSelfEnemyDie);
        ForceEndBuffs();
        _signal.Fire(new EnemyDieSignal { enemy = this, killedBy = killedBy });
    }

    /// <summary>
    /// The order counts: the raw damage and AfterDefend come first, then defence, then the filter,
    /// and the result is taken from the health. The returned figure is not cut to the health that
    /// was left, so a killing blow can show more than the unit had.
    /// </summary>
    float ApplyDamage(in DamageInfo info, out int state)
    {
        float damage = AfterDefend(DamageServices.DamageOut(info, MaxHealth, out state, _combat.Weakness));
        // Rolled before GetDamageTaken, so a successful penetration can already count for this
        // same hit.
        if (info.defPenetrationRate > 0 && GameServices.GetResultByRate(info.defPenetrationRate)) _combat.UpdateDefWhenHit(info.defPenetrationPowerRate);
        damage = _filter.EnemyGetFilteredDamage(_combat.GetDamageTaken(damage));
        _combat.MinusHealth(damage);
        return damage;
    }

    void DeadExecute(KilledBy killedBy)
    {
        // Twice the maximum is more than any health at the execution threshold. A unit with 1000
        // loses 2000 directly, past defence and filter, while the number shown is 1000.
        _combat.MinusHealth(MaxHealth * 2);
        ShowDamage(MaxHealth, DamageType.Critical, 0);
        Die(killedBy);
    }

    void AnnounceHealth()
    {
        _loadEnemyHealthSignal.maxHealth = MaxHealth;
        _signal.Fire(_loadEnemyHealthSignal);
    }

    void FireHealthSignal()
    {
        (_enemyHealthChangeSignal.currentHealth, _enemyHealthChangeSignal.maxHealth) = (Health, MaxHealth);
        _signal.Fire(_enemyHealthChangeSignal);
    }

    /// <summary>
    /// Without a text manager in the scene the number is dropped and the damage stands.
    /// </summary>
    void ShowDamage(float damage, DamageType type, int state)
    {
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(damage, true, Transform.Position, type, state);
    }
}
