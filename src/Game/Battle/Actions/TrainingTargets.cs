namespace Drellix.Game.Battle.Actions;

/// <summary>A target to practise on: it shows what hits do, and never dies.</summary>
public sealed class Dummy : BaseEnemy
{
    /// <summary>Seconds on the ground after a vehicle ran it over.</summary>
    const float LyingTime = 1.8f;

    public override void TakeDamage(DamageInfo damage)
    {
        FireHitSignals();
        ShowHit(damage);
    }

    public override void TakeAffectDamage(DamageInfo damage) => ShowHit(damage);

    public override void KnockOut()
    {
        if (Health >= 0) StartRoutine(FallAndRise());
    }

    IEnumerator<Wait> FallAndRise()
    {
        Animator?.SetDead(true);
        yield return Wait.Seconds(LyingTime);
        Animator?.SetDead(false);
        Animator?.SetKnock(false);
    }
}

/// <summary>A place at which the squad's guns aim, and that nothing hurts.</summary>
public sealed class PlayerTargetPoint : BaseEnemy
{
    const int FramesUntilTargeted = 60;

    public override void TakeDamage(DamageInfo damage)
    {
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Later(Wait.Frames(FramesUntilTargeted), Announce);
    }

    void Announce() => FireSignal(new EnemyUntargetableSignal { baseEnemy = this, targetable = true });
}
