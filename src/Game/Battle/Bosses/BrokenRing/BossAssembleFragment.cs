/*
 * Takes the hits on one part of a boss, passes them on to the boss and turns into a wreck when its
 * health is gone. Each part counts the explosion signals on the bus, its own among them, and the
 * one whose fall brings the count to _totalFragmentExplode also fires the phase change. Phases
 * start and stop through RunLoopingAction and StopRunningAction, while StopActions, Pause and
 * Resume do nothing.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A part of a boss with health and phases of its own. Its boss starts them, and feels each hit on it.</summary>
public sealed class BossAssembleFragment : BaseBoss, IPhasedPart
{
    [Setting] BossAssemble _boss;
    [Setting("Its phases.")] ActsControl _phases;
    [Setting("As it explodes.", PlaysOnce = true)] SceneObject? _explodeEffect;
    [Setting("Where; at its middle without one.")] Transform? _explodeEffectPoint;
    [Setting("The model as it fights.")] SceneObject _baseModel;
    [Setting("Its wreck.")] SceneObject _explodeModel;
    [Setting("Explosions of parts, with its own, that lead the boss to its next phase.")] int _totalFragmentExplode = 2;
    [Setting("As it explodes.")] Calls _onDieEvent = new();
    [Inject] readonly SignalBus _signals;

    int _explodedFragment;
    bool _isFalling;

    /// <summary>The level wakes units, but only the boss leads its parts.</summary>
    public override void StartActions() => EnemyState.IsAggro = true;

    public override void StopActions()
    {
    }

    /// <summary>As little as its boss it knows a stun.</summary>
    public override void Pause()
    {
    }

    public override void Resume()
    {
    }

    public void RunLoopingAction(int index)
    {
        if (!IsDestroyed()) _phases.RunFragmentLoopingPhase(index);
    }

    public void StopRunningAction() => _phases.StopFragmentLoopingPhase();

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        // Has to come before the base call, as PassOn clamps to the health from before the hit.
        PassOn(damage);
        base.TakeDamage(damage);
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        PassOn(damage);
        base.TakeAffectDamage(damage);
    }

    public override void KnockOut()
    {
        if (IsDestroyed()) return;
        base.KnockOut();
        Explode();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _signals.Subscribe<BossFragmentExplodeSignal>(OnFragmentExploded);
    }

    protected override void Die(KilledBy killedBy)
    {
        // While the fall waits for the next frame, a further call must not explode the part again.
        if (_isFalling) return;
        _isFalling = true;
        // Its own explosion is not counted yet, hence the + 1: with a total of 2 and one part
        // gone, 1 + 1 == 2 and the phase changes.
        if (_explodedFragment + 1 == _totalFragmentExplode)
        {
            _signals.Fire<ChangePhaseSignal>();
            Explode();
            Later(Wait.NextPlayedFrame, () => Fall(killedBy));
        }
        else
        {
            Fall(killedBy);
            Explode();
        }
    }

    /// <summary>The boss feels no more than what the part had left.</summary>
    void PassOn(in DamageInfo damage)
    {
        // With 20 health left, a hit of 50 counts as 20 before defence. Percent damage shrinks by
        // the ratio of the maxima: for 100 against 400, 0.2 becomes 0.05, which is 20 points of
        // either.
        float felt = AfterDefend(Math.Clamp(damage.trueDamage, 0, Health)), share = MaxHealth / _boss.MaxHealth;
        _boss.TakeFragmentDamage(damage with { trueDamage = felt, damageByHpPercent = damage.damageByHpPercent * share });
    }

    void Fall(KilledBy killedBy)
    {
        _phases.SetEndAllFragmentActions();
        base.Die(killedBy);
    }

    void Explode()
    {
        World.Shakes.Short3D(0.6f, 20, 4);
        _baseModel.Hide();
        _explodeModel.Show();
        if (_explodeEffect is not null) PoolServices.SpawnEffect(_explodeEffect, (_explodeEffectPoint ?? Transform).Position, GameServices.RotIdentity);
        _onDieEvent.Run();
        _signals.Fire<BossFragmentExplodeSignal>();
    }

    void OnFragmentExploded() => _explodedFragment++;
}
