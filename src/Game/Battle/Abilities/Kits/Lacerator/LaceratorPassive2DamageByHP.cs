namespace Drellix.Game.Battle.Abilities;

/// <summary>Ramming hurts more, the tougher the vehicle is. It stands on the part that rams.</summary>
public sealed class LaceratorPassive2DamageByHP() : APassiveAbility(VehicleConstants.LACERATOR, 2)
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsUnlockPassive || contact.Other.TryGetComponent<ICombat>() is not { } combat) return;
        var owner = _squadStats.CurrentTotalStats;
        combat.TakeDamage(new DamageInfo(owner.FullHealth * GetStat(SkillConstants.LACERATOR_DAMGAGE_BY_HP) / 100, 0, owner.damageClass));
    }
}
