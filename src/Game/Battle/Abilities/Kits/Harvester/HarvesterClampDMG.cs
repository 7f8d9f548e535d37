using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>No hit takes more than so much. It comes after all others.</summary>
public sealed class HarvesterClampDMG(int slot, BuffEventType endType, float dmgClamp) : BaseDefendAbility(slot, endType)
{
    const int CLAMP_PRIORITY = -100;

    public override int Priority => CLAMP_PRIORITY;

    public override void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy)
    {
        damage = Math.Clamp(baseDamage, 0, dmgClamp);
        healing = heal;
    }
}
