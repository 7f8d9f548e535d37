using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>The abilities that a hit on the squad has to pass, one after the other.</summary>
public sealed class PlayerAbility : Component
{
    readonly List<IDefendAbility> _defendAbilities = [];

    /// <param name="slot">Below 0: every ability takes part.</param>
    public void Defend(int slot, float baseDamage, out float damage, out float healing, KilledBy killedBy)
    {
        (damage, healing) = (baseDamage, 0);
        for (int i = 0, end = _defendAbilities.Count; i < end; i++)
            if (TakesPart(_defendAbilities[i], slot)) _defendAbilities[i].Defend(damage, healing, out damage, out healing, killedBy);
    }

    /// <summary>What to expect of <see cref="Defend"/>, without using anything up.</summary>
    public void GetDefendInfo(int slot, float baseDamage, out float damage, out float healing)
    {
        (damage, healing) = (baseDamage, 0);
        for (int i = 0, end = _defendAbilities.Count; i < end; i++)
            if (TakesPart(_defendAbilities[i], slot)) _defendAbilities[i].GetOutInfoOnly(damage, healing, out damage, out healing);
    }

    /// <summary>One that is in already stays in once.</summary>
    public void AddDefendAbility(IDefendAbility defendAbility)
    {
        if (_defendAbilities.Contains(defendAbility)) return;
        int at = 0;
        while (at < _defendAbilities.Count && _defendAbilities[at].Priority >= defendAbility.Priority) at++;
        _defendAbilities.Insert(at, defendAbility);
    }

    public void RemoveDefendAbility(IDefendAbility defendAbility) => _defendAbilities.Remove(defendAbility);

    /// <summary>Removes those of the slot that end with the event. Those of all slots stay.</summary>
    public void AutoRemoveDefendAt(int slot, BuffEventType type)
    {
        if (slot < 0) return;
        for (int i = _defendAbilities.Count - 1; i >= 0; i--)
            if (_defendAbilities[i].SlotBelonging == slot && _defendAbilities[i].GetEndType == type) _defendAbilities.RemoveAt(i);
    }

    public void Clear() => _defendAbilities.Clear();

    static bool TakesPart(IDefendAbility ability, int slot) => slot < 0 || ability.SlotBelonging < 0 || ability.SlotBelonging == slot;
}
