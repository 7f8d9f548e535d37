/*
 * Hears each break of a shield from the main ability, if the passive is unlocked, and answers with
 * a repair and a buff on the player.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>A shield that breaks repairs the vehicle and speeds up its gun.</summary>
public sealed class ApparitionPassive2() : APassiveAbility(VehicleConstants.APPARITION, 2)
{
    [Setting] MainApparitionAbility _apparition;
    [Inject] readonly PlayerCombat _playerCombat;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnCreated()
    {
        if (IsUnlockPassive) _apparition.ShieldDestroyed += OnDestroyShield;
    }

    /// <summary>
    /// The count of shields is not looked at, so the break of the last one repairs too.
    /// </summary>
    void OnDestroyShield()
    {
        _playerCombat.Healing(0, GetStat(SkillConstants.APPARITION_PS2), isExtra: false, includeFX: false);
        _player.AddBuff(BuffDefinition.APPARITION_ON_DESTROY_SHIELD, null, _player);
    }
}
