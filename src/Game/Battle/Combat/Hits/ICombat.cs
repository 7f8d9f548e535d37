namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>Whatever can be hit.</summary>
public interface ICombat
{
    void TakeHeal(HealInfo heal);

    void TakeDamage(DamageInfo damage);

    /// <param name="healthPercent">Of the target's maximum health.</param>
    void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass);

    /// <summary>Damage of a lasting effect such as fire. Targets that no such effect touches ignore it.</summary>
    void TakeAffectDamage(DamageInfo damage);

    /// <summary>Starts a lasting effect, or renews it.</summary>
    /// <param name="affect">The effect's class.</param>
    void TakeAffect(Type affect);

    bool IsDestroyed();
}
