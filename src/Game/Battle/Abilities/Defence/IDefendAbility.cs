using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Stands between a hit and the squad.</summary>
public interface IDefendAbility
{
    /// <summary>The slot whose hits it takes; below 0 those of all.</summary>
    int SlotBelonging { get; }

    /// <summary>When it leaves by itself.</summary>
    BuffEventType GetEndType { get; }

    /// <param name="heal">What those before it heal; the new healing contains it.</param>
    void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy);

    /// <summary>What to expect of it, without using it up.</summary>
    void GetOutInfoOnly(float baseDamage, float heal, out float damageOut, out float healingOut);

    /// <summary>Larger ones come first.</summary>
    int Priority { get; }
}
