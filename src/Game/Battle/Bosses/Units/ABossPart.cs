namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// A part at which the squad can aim by itself. What hits it hurts the boss; the part shows how hard it was hit. It dies with the boss, which
/// knocks it out.
/// </summary>
public abstract class ABossPart : BaseEnemy
{
    [Setting("Takes its hits.")] protected BaseEnemy _boss;

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        _boss.TakeDamage(damage);
        FireHitSignals();
        ShowHit(damage);
    }

    public override void TakeAffectDamage(DamageInfo damage) => _boss.TakeAffectDamage(damage);

    public override void TakeAffect(Type affect) => _boss.TakeAffect(affect);

    /// <summary>As little as its boss it knows a stun.</summary>
    public override void Pause()
    {
    }

    public override void Resume()
    {
    }
}
