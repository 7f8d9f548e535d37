using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Another vehicle takes a share of the damage.</summary>
/// <param name="receiveDamage">The share, in percent.</param>
public sealed class PaladinPassive3Defend(int slot, BuffEventType endType, float receiveDamage) : BaseDefendAbility(slot, endType)
{
    public override int Priority => 1;

    public override void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy) =>
        (damage, healing) = (baseDamage * (100 - receiveDamage) / 100, heal);
}
