/*
 * Turns the damage handed to it into 0, whatever its size or cause, and passes on the healing
 * gathered before it.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Lets no damage through.</summary>
public sealed class InvulnerableAbility(int slot, BuffEventType endType) : BaseDefendAbility(slot, endType)
{
    public override int Priority => 0;

    public override void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy) => (damage, healing) = (0, heal);
}
