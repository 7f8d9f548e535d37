namespace Drellix.Game.Battle.Bosses;

/// <summary>A drone that fights beside a boss. Shots cost it health, but only the end of the boss brings it down.</summary>
public sealed class MiniDrone : BaseEnemy
{
    [Setting] Collider _collider2D;
    [Setting] ActsControl? _script;
    [Inject] readonly SignalBus _bus;

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = ApplyDamage(damage, out int state);
        ShowDamage(MathF.Ceiling(taken), damage.damageType, state);
        FireHitSignals();
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = ApplyDamage(damage, out int state);
        ShowDamage(MathF.Ceiling(taken), damage.damageType, state);
        FireHealthSignal();
    }

    public void Dead()
    {
        _bus.Fire(new EnemyDieSignal { enemy = this, killedBy = KilledBy.PlayerShot });
        _script?.ForceTakeEndAction();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _bus.Subscribe<EnemyUntargetableSignal>(OnTargetable);
    }

    /// <summary>Shots pass one at which nobody can aim.</summary>
    void OnTargetable(EnemyUntargetableSignal signal)
    {
        if (signal.baseEnemy == this) _collider2D.Object.Layer = signal.targetable ? Layers.Enemy : Layers.Default;
    }
}
