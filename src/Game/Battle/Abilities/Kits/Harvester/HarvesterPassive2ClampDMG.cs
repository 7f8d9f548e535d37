/*
 * Adds a damage clamp to the player's defend abilities as the skill starts and removes that same
 * object as it ends.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>During the skill, no hit takes more than a share of full health.</summary>
public sealed class HarvesterPassive2ClampDMG() : ASkillActivePassive(VehicleConstants.HARVESTER, 2)
{
    [Inject] readonly PlayerCombat _playerCombat;

    HarvesterClampDMG? _clampDmg;

    protected override void Active()
    {
        // Worked out once for each activation, so the limit stays fixed until the skill ends.
        float most = _playerCombat.ShareOfHealth(GetStat(SkillConstants.HARVESTER_PS2_CLAMP_DMG));
        _clampDmg = new HarvesterClampDMG(Slot, BuffEventType.None, most);
        _playerCombat.PlayerAbility.AddDefendAbility(_clampDmg);
    }

    /// <summary>
    /// Relies on Active having run before, since only that makes the clamp.
    /// </summary>
    protected override void DeActive() => _playerCombat.PlayerAbility.RemoveDefendAbility(_clampDmg!);
}
