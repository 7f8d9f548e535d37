namespace Drellix.Game.Battle.Abilities;

/// <summary>A mark: whoever dies with it while the skill of the vehicle runs takes others along.</summary>
public sealed class DeadExplodeDebuff(SignalBus signalBus) : ADebuff
{
    /// <summary>Share of its full health, and points besides.</summary>
    const float HealthShare = 0.3f, Extra = 150;

    static readonly Vector3 _aboveIt = new(0, 1, -2);

    bool _isArmed;

    public override void Execute(BaseEnemy baseEnemy)
    {
        base.Execute(baseEnemy);
        Renew();
        signalBus.Subscribe<ActiveAbilitySignal>(Arm);
        signalBus.Subscribe<AbilityEndSignal>(Disarm);
        signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealth);
    }

    /// <summary>One that went with the skill comes back.</summary>
    public override void Renew()
    {
        _isArmed = true;
        ShowEffect(LevelServices.FX_DEATH_MARKER, _aboveIt);
    }

    public override void Dispose()
    {
        base.Dispose();
        signalBus.Unsubscribe<ActiveAbilitySignal>(Arm);
        signalBus.Unsubscribe<AbilityEndSignal>(Disarm);
        signalBus.Unsubscribe<EnemyHealthChangeSignal>(OnHealth);
    }

    void Arm() => _isArmed = true;

    void Disarm()
    {
        _isArmed = false;
        HideEffect();
    }

    void OnHealth(EnemyHealthChangeSignal signal)
    {
        if (!_isArmed || signal.currentHealth > 0) return;
        _isArmed = false;
        var hit = Harm(Enemy.MaxHealth * HealthShare + Extra);
        ForNeighbours(other => other.TakeAffectDamage(hit));
        PoolServices.SpawnEffect(LevelServices.FX_DEBUFF_EXPLODE, Enemy.Transform.Position, GameServices.RotIdentity);
    }
}
