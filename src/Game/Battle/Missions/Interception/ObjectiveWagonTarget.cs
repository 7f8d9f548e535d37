namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>A wagon that has to be stopped. It tells the mission of every hit, and once that it is gone.</summary>
public sealed class ObjectiveWagonTarget : BaseEnemy
{
    [Setting("Part of the train that does not count.")] bool untargetable;
    [Setting("Seen while it is whole, and once it is burnt out.")] SceneObject _aliveModel, _deadModel;
    [Setting("As it burns out.", PlaysOnce = true)] SceneObject _explodeEffect;
    [Inject] readonly SignalBus _bus;

    readonly DealObjectiveDamageSignal _objectiveDamageSignal = new();
    bool _isGone;

    /// <summary>It counts, and is still in the game.</summary>
    public bool IsLeft => !untargetable && !_isGone && !IsDestroyed();

    /// <summary>The mission counts it before anybody can hit it.</summary>
    public void Enlist()
    {
        // It works out of sight too.
        EnemyState.TargetedPlayer = true;
        if (!untargetable) _bus.Fire(new InitInterceptionObjectiveSignal { objectiveHealth = (int)MaxHealth });
    }

    /// <summary>It got away. Hits no longer count.</summary>
    public void Escape()
    {
        if (IsLeft) Leave();
        Object.Hide();
    }

    public override void TakeDamage(DamageInfo damage)
    {
        if (!IsLeft) return;
        float before = Health;
        float taken = ApplyDamage(damage, out int state);
        _objectiveDamageSignal.damage = MathF.Min(taken, before);
        _bus.Fire(_objectiveDamageSignal);
        ShowDamage(taken, damage.damageType, state);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    /// <summary>Fire hurts it like a hit.</summary>
    public override void TakeAffectDamage(DamageInfo damage) => TakeDamage(damage);

    protected override void Die(KilledBy killedBy)
    {
        if (_isGone) return;
        Leave();
        _aliveModel.Hide();
        _deadModel.Show();
        AudioManager.Play2DSfx("wagon_loose");
        PoolServices.SpawnEffect(_explodeEffect, Transform.Position, GameServices.RotIdentity, 1.4f);
        base.Die(killedBy);
    }

    void Leave()
    {
        _isGone = true;
        _bus.Fire(new InterceptObjectiveMoveComplete { aliveObjective = 1 });
    }
}
