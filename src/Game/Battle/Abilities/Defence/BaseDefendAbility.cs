/*
 * Keeps the slot and end event given at construction, as a base for defences. Unless overridden,
 * GetOutInfoOnly hands damage and healing on unchanged, and Defend is left to the subclass.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

public abstract class BaseDefendAbility(int slot, BuffEventType endType) : IDefendAbility
{
    public virtual int SlotBelonging => slot;

    public virtual BuffEventType GetEndType => endType;

    public abstract int Priority { get; }

    public abstract void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy);

    public virtual void GetOutInfoOnly(float baseDamage, float heal, out float damageOut, out float healingOut) => (damageOut, healingOut) = (baseDamage, heal);
}
