using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>May cancel a hit and turn a part of it into health.</summary>
/// <param name="rate">Chance of each hit, in percent.</param>
/// <param name="percentHealing">Of the damage.</param>
public sealed class PaladinDefendAbility(int slot, BuffEventType endType, float rate, float percentHealing) : BaseDefendAbility(slot, endType)
{
    public override int Priority => 2;

    public override void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy)
    {
        bool isCancelled = GameServices.GetResultByRate(rate);
        damage = isCancelled ? 0 : baseDamage;
        healing = isCancelled ? heal + percentHealing * baseDamage / 100 : heal;
    }
}
