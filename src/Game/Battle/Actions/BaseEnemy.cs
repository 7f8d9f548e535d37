using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Actions;

/// <summary>An enemy unit.</summary>
[Coming]
public class BaseEnemy : BuffHolder, ICombat, IVulnerably
{
    public bool IsBoss { get; private set; }

    /// <summary>World units from the ground to its top.</summary>
    public float EnemyHeight { get; private set; } = 1.9f;

    public float Health { get; private set; }

    public float MaxHealth { get; private set; }

    public Transform GetColliderTarget() => Transform;

    public bool IsDestroyed() => Health <= 0;

    public void TakeHeal(HealInfo heal)
    {
    }

    public virtual void TakeDamage(DamageInfo damage)
    {
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
    }

    public virtual void TakeAffectDamage(DamageInfo damage)
    {
    }

    public virtual void TakeAffect(Type affect)
    {
    }

    /// <summary>Changes the defence.</summary>
    /// <param name="flat">Points, up to the defence of the table.</param>
    /// <param name="percent">Of the defence of the table.</param>
    public void UpdateDef(float flat, float percent)
    {
    }
}
