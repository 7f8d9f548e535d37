namespace Drellix.Game.Battle.Units;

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
