namespace Drellix.Game.Battle.Bosses;

/// <summary>A turret beside the block. It has a script of its own, but runs a phase of it only when it is told to.</summary>
public sealed class BossBlockFragment : ABossPart, IPhasedPart
{
    [Setting("Its script.")] ActsControl _phases;

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        _boss.TakeDamage(damage);
        FireHitSignals();
        if (_boss is BossBlock block) ShowDamage(MathF.Ceiling(block.DamageOut), damage.damageType, 0);
    }

    /// <summary>The level wakes whatever comes into view; this one waits.</summary>
    public override void StartActions()
    {
    }

    public void RunLoopingAction(int index)
    {
        if (!IsDestroyed()) _phases.RunFragmentLoopingPhase(index);
    }

    public void StopRunningAction() => _phases.StopFragmentLoopingPhase();
}
