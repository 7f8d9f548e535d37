/*
 * ActiveVehicle puts a defence on the player that may cancel hits and heal by them, and
 * DeActiveVehicle removes the same object.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Some hits are cancelled and heal.</summary>
public sealed class PaladinPassive1() : AVehicleActivePassive(VehicleConstants.PALADIN, 1)
{
    [Inject] readonly PlayerCombat _combat;

    IDefendAbility? _buffDefAbility;

    protected override void ActiveVehicle()
    {
        float rate = GetStat(SkillConstants.PALADIN_PS1_CANCEL_RATE), healing = GetStat(SkillConstants.PALADIN_PS1_HEAL_PERCENT);
        // Made once and kept for later activations, so it goes on with the rate and healing read
        // the first time.
        _buffDefAbility ??= new PaladinDefendAbility(Slot, BuffEventType.None, rate, healing);
        _combat.PlayerAbility.AddDefendAbility(_buffDefAbility);
    }

    protected override void DeActiveVehicle() => _combat.PlayerAbility.RemoveDefendAbility(_buffDefAbility!);
}
