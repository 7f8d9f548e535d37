/*
 * Gives a fixed amount of virtual health for each trigger contact with something that has an
 * ICombat, however much the cut hurts; other contacts give none.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Each cut of a saw gives virtual health.</summary>
public sealed class LaceratorPassive4GetVirtualHP() : APassiveAbility(VehicleConstants.LACERATOR, 4)
{
    [Inject] readonly PlayerCombat _combat;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsUnlockPassive || contact.Other.TryGetComponent<ICombat>() is null) return;
        _combat.HealingVirtualHealth(GetStat(SkillConstants.LACERATOR_GET_VIRTUAL_HP));
    }
}
