/*
 * Replaces the launcher's time between shots with the stat, so a repeated Buff does not add up.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The launcher loads faster.</summary>
public sealed class JeepPassive2() : AAlivePassive(VehicleConstants.JEEP, 2)
{
    [Setting] JeepAbility _jeepAbility;

    protected override void Buff() => _jeepAbility.TimeBetweenFiring = GetStat(SkillConstants.JEEP_PS2_REDUCE_DELAY);
}
