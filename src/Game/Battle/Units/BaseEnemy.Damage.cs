using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Units;

// The road of a hit, and the end.

public partial class BaseEnemy
{
    protected const float BossExecuteShare = 0.1f;

    /// <summary>So much damage, after all defence, is a trick of the rules: no number to show, and nothing to feed on.</summary>
    const float LeastTrick = 1e7f;

    readonly EnemyCombat _combat = new();
    readonly LoadEnemyHealthSignal _loadEnemyHealthSignal = new();
    readonly EnemyHealthChangeSignal _enemyHealthChangeSignal = new();
    readonly EnemyHitSignal _enemyHitSignal = new();
    readonly EnemyGotDmgSignal _enemyGotDmgSignal = new();
    readonly List<IAffect> _debuffAffects = [];
    bool _execute, _isDead;

    /// <summary>Share of health below which a squad with the power to execute kills at once.</summary>
    protected virtual float ExecuteShare => IsBoss ? BossExecuteShare : 0.25f;

    public float Health => _combat.Health;

    public float MaxHealth => _combat.MaxHealth;

    public bool IsDestroyed() => Health <= 0;

    public virtual void TakeDamage(DamageInfo damage)
    {
        if (!IsDestroyed() && !IsExecuted(damage.killedBy)) Suffer(damage);
    }

    /// <summary>The whole road of a hit.</summary>
    protected void Suffer(DamageInfo damage)
    {
        float before = Health;
        float taken = ApplyDamage(damage, out int state);
        OnHurt(MathF.Min(taken, before));
        ShowDamage(taken, damage.damageType, state);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
        _enemyGotDmgSignal.Dmg = taken < LeastTrick ? taken : before;
        _enemyGotDmgSignal.Target = GetColliderTarget();
        _signal.Fire(_enemyGotDmgSignal);
    }

    public virtual void TakeAffectDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = ApplyDamage(damage, out int state);
        ShowDamage(taken, damage.damageType, state);
        FireHealthSignal();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
        if (MaxHealth * healthPercent / 100 > 0) TakeDamage(new DamageInfo(0, healthPercent, damageClass, killedBy));
    }

    public virtual void TakeAffect(Type affect)
    {
        if (HasAffect(affect, out var known))
        {
            known.Renew();
            return;
        }
        var made = (IAffect)Container.Create(affect);
        _debuffAffects.Add(made);
        made.Execute(this);
    }

    public bool HasAffect(Type affect, [NotNullWhen(true)] out IAffect? found)
    {
        found = _debuffAffects.Find(each => each.GetType() == affect);
        return found is not null;
    }

    public void DisposeAffect()
    {
        foreach (var affect in _debuffAffects) affect.Dispose();
        _debuffAffects.Clear();
    }

    /// <summary>Who is repaired after its end can die again.</summary>
    public void TakeHeal(HealInfo heal)
    {
        _combat.Healing(heal);
        _isDead &= IsDestroyed();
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

    /// <summary>Kills without a hit, as a vehicle does that runs a soldier over. Its health then reads as endlessly low.</summary>
    public virtual void KnockOut()
    {
        if (IsDestroyed()) return;
        _isDead = true;
        LoseHealth(MaxHealth * 2);
        FireHealthSignal(float.NegativeInfinity);
        _acts?.ForceTakeEndAction();
        _signal.Fire(new EnemyDieSignal { enemy = this, killedBy = KilledBy.PlayerShot });
        ForceEndBuffs();
        Animator?.SetDead(true);
        DisposeAffect();
    }

    public void FireHitSignals()
    {
        _signal.Fire(_enemyHitSignal);
        FireHealthSignal();
    }

    public void FireHealthSignal() => FireHealthSignal(Health);

    /// <summary>What the unit itself makes of a hit, before its defence.</summary>
    protected virtual float AfterDefend(float damageIncome) => damageIncome;

    /// <summary>Each hit, before the unit dies of it.</summary>
    /// <param name="lost">The health that it has cost.</param>
    protected virtual void OnHurt(float lost)
    {
    }

    /// <summary>Once a life. The object stays until its ending act, its animation or a listener clears it away.</summary>
    protected virtual void Die(KilledBy killedBy)
    {
        // Whoever heard of the last hit may have killed it already.
        if (_isDead) return;
        _isDead = true;
        this.TriggerBuffs(BuffEventType.OnSelfEnemyDie);
        this.EndBuffs(BuffEventType.OnSelfEnemyDie);
        ForceEndBuffs();
        _acts?.ForceTakeEndAction();
        _signal.Fire(new EnemyDieSignal { enemy = this, killedBy = killedBy });
        Animator?.Active(true);
        Animator?.SetDead(true);
        DisposeAffect();
    }

    /// <summary>Takes the harm of a hit, and tells nobody.</summary>
    /// <param name="state">1 for a hit on a weak spot.</param>
    protected float ApplyDamage(in DamageInfo info, out int state)
    {
        float damage = AfterDefend(DamageServices.DamageOut(info, MaxHealth, out state, _combat.Weakness));
        if (info.defPenetrationRate > 0 && GameServices.GetResultByRate(info.defPenetrationRate)) _combat.UpdateDefWhenHit(info.defPenetrationPowerRate);
        damage = IsGuarded ? 0 : _filter.EnemyGetFilteredDamage(_combat.GetDamageTaken(damage));
        LoseHealth(damage);
        return damage;
    }

    /// <summary>Fire also kills those who have fallen asleep far from the picture. They wake for it: nothing of their end would run otherwise.</summary>
    void LoseHealth(float amount)
    {
        if (amount >= Health) SetActive(true);
        _combat.MinusHealth(amount);
    }

    /// <summary>A squad with the power to execute kills a unit that is badly hurt with any hit.</summary>
    protected bool IsExecuted(KilledBy killedBy)
    {
        if (!_execute || Health > MaxHealth * ExecuteShare) return false;
        LoseHealth(MaxHealth * 2);
        ShowDamage(MaxHealth, DamageType.Critical, 0);
        Die(killedBy);
        return true;
    }

    void OnExecute(PlayerExecuteSignal signal) => _execute = signal.execute;

    void AnnounceHealth()
    {
        _loadEnemyHealthSignal.maxHealth = MaxHealth;
        _signal.Fire(_loadEnemyHealthSignal);
    }

    void FireHealthSignal(float health)
    {
        _enemyHealthChangeSignal.currentHealth = health;
        _enemyHealthChangeSignal.maxHealth = MaxHealth;
        _signal.Fire(_enemyHealthChangeSignal);
    }

    /// <summary>Shows what a hit would do to a body without defence. It costs no health.</summary>
    protected void ShowHit(in DamageInfo info)
    {
        float damage = DamageServices.DamageOut(info, MaxHealth, out int state, _combat.Weakness);
        ShowDamage(_filter.EnemyGetFilteredDamage(damage), info.damageType, state);
    }

    /// <summary>Over its head.</summary>
    protected void ShowDamage(float damage, DamageType type, int state) =>
        ShowDamage(damage, type, state, Transform.Position - new Vector3(0, 0, EnemyHeight), this);

    /// <summary>A hit that brings no damage has no number. One that a guard has kept off shows as 0.</summary>
    protected void ShowDamage(float damage, DamageType type, int state, Vector3 place, BaseEnemy? body = null)
    {
        bool isShown = damage < LeastTrick && (damage > 0 || IsGuarded);
        if (isShown && UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(damage, true, place, type, state, body);
    }
}

public sealed class LoadEnemyHealthSignal
{
    public float maxHealth;
}

public sealed class EnemyHealthChangeSignal
{
    public float currentHealth;
    public float maxHealth;
}

public sealed class EnemyHitSignal;

public sealed class EnemyGotDmgSignal
{
    public float Dmg;

    /// <summary>Where shots aim at the one that was hurt.</summary>
    public Transform Target = null!;
}

public sealed class EnemyDieSignal
{
    public KilledBy killedBy;
    public BaseEnemy enemy = null!;
}
