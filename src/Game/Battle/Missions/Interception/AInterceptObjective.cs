namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Something that has to be stopped. It waits out of sight until it sets out, and tells the mission of every hit and of its end.</summary>
public abstract class AInterceptObjective : BaseEnemy
{
    /// <summary>Percent of its health, more than its defence can take off.</summary>
    const float Deadly = 200;

    [Inject] protected readonly SignalBus _bus;

    readonly DealObjectiveDamageSignal _objectiveDamageSignal = new();

    /// <summary>The mission counts it, and it is still in the game.</summary>
    public bool IsLeft => IsCounted && !IsDestroyed();

    protected virtual bool IsCounted => true;

    /// <summary>From now on it is there, and works out of sight too.</summary>
    public void SetOut()
    {
        Object.Show();
        EnemyState.TargetedPlayer = true;
        _bus.Fire(new EnemySpawnSignal { enemy = this });
        StartActions();
    }

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsLeft) Suffer(damage);
    }

    /// <summary>Fire hurts it like a hit.</summary>
    public override void TakeAffectDamage(DamageInfo damage) => TakeDamage(damage);

    /// <summary>Whatever kills it without a hit counts like one.</summary>
    public override void KnockOut() => TakeDamage(new DamageInfo(0, Deadly, WMGunType.Neutral));

    protected override void OnStarted()
    {
        base.OnStarted();
        if (!IsCounted) return;
        Object.Hide();
        _bus.Fire(new InitInterceptionObjectiveSignal { objectiveHealth = (int)MaxHealth });
    }

    protected override void OnHurt(float lost)
    {
        _objectiveDamageSignal.damage = lost;
        _bus.Fire(_objectiveDamageSignal);
    }

    protected override void Die(KilledBy killedBy)
    {
        _bus.Fire(new InterceptObjectiveMoveComplete { aliveObjective = 1 });
        base.Die(killedBy);
    }
}
