/*
 * Raises the cap of shields and ties a defence buff to the main ability's two events, one for new
 * shields and one for each break.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>More shields at once, and each of them hardens and strengthens.</summary>
public sealed class ApparitionPassive1() : AAlivePassive(VehicleConstants.APPARITION, 1)
{
    [Setting] MainApparitionAbility _apparition;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnCreated()
    {
        if (!IsUnlockPassive) return;
        _apparition.ShieldsAdded += OnAddShield;
        _apparition.ShieldDestroyed += OnDestroyShield;
    }

    protected override void Buff() => _apparition.AddMaxShields((int)GetStat(SkillConstants.APPARITION_PS1));

    void OnAddShield(int count)
    {
        // Called once for each new shield, to match the single reduction at each break. A reported
        // count of 0 adds nothing.
        for (int i = 0; i < count; i++) _player.AddBuff(BuffDefinition.APPARITION_ADD_DEF, null, _player);
    }

    void OnDestroyShield() => _player.ReduceStackBuff(BuffDefinition.APPARITION_ADD_DEF);
}
