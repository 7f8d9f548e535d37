/*
 * Puts a delayed blast on one enemy. Execute listens for health changes and lets Renew start the
 * countdown, which ends in Explode. If health reaches 0 first, OnHealth calls the countdown off
 * and only sets the neighbours alight. Both ways check or clear _isTicking, so just one of them
 * runs for each countdown.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Goes off after a while and sets all around on fire. Whoever dies before only passes the fire on.</summary>
public sealed class TimeExplodeDebuff(SignalBus signalBus, SquadStats stats) : ADebuff
{
    /// <summary>Seconds.</summary>
    const float ExistTime = 4;

    const float HealthShare = 0.3f, LevelPower = 1.7f;

    /// <summary>
    /// Grows faster than the level does: for a level of 3 it is 4 to the power of 1.7, about 10.6
    /// points.
    /// </summary>
    readonly float _damageExplode = MathF.Pow(stats.GetCurrentVehicleLevel() + 1, LevelPower);
    Routine? _ticking;
    bool _isTicking;

    public override void Execute(BaseEnemy baseEnemy)
    {
        base.Execute(baseEnemy);
        signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealth);
        Renew();
    }

    public override void Renew()
    {
        // Given again while it ticks, the countdown goes on unchanged.
        if (_isTicking) return;
        _isTicking = true;
        ShowEffect(LevelServices.FX_DEBUFF_TIME);
        _ticking = Run(Tick());
    }

    public override void Dispose()
    {
        base.Dispose();
        Stop();
        signalBus.Unsubscribe<EnemyHealthChangeSignal>(OnHealth);
    }

    IEnumerator<Wait> Tick()
    {
        yield return Wait.StepSeconds(ExistTime);
        // Cleared before the blast, which also hurts Enemy: if that brings its health to 0,
        // OnHealth must not spread the fire a second time.
        _isTicking = false;
        HideEffect();
        Explode();
    }

    void Explode()
    {
        PoolServices.SpawnEffect(LevelServices.FX_DEBUFF_EXPLODE, Enemy.Transform.Position, GameServices.RotIdentity);
        var hit = Harm(_damageExplode);
        ForNeighbours(other =>
        {
            other.TakeAffectDamage(hit);
            if (!other.IsDestroyed()) Ignite(other);
        });
        Ignite(Enemy);
        Enemy.TakeAffectDamage(Harm(_damageExplode + Enemy.MaxHealth * HealthShare));
    }

    void OnHealth(EnemyHealthChangeSignal signal)
    {
        if (!_isTicking || signal.currentHealth > 0) return;
        Stop();
        ForNeighbours(Ignite);
    }

    void Stop()
    {
        _isTicking = false;
        _ticking?.Stop();
        HideEffect();
    }

    static void Ignite(BaseEnemy enemy) => enemy.TakeAffect(typeof(IgniteDebuff));
}
