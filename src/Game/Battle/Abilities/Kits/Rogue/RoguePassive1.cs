/*
 * Adds a stat in seconds to the full time of the drone ability when Buff runs.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The drones stay out longer.</summary>
public sealed class RoguePassive1() : AAlivePassive(VehicleConstants.ROGUE, 1)
{
    [Setting] RogueAbility _rogueAbility;

    protected override void Buff() => _rogueAbility.AddTimeDroneExist(GetStat(SkillConstants.ROGUE_DRONE_BONUS_TIME_EXIST));
}
