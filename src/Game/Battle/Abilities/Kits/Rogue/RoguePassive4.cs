/*
 * Adds the stat, its fraction cut off, to the number of drones in each ring.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>More drones.</summary>
public sealed class RoguePassive4() : AAlivePassive(VehicleConstants.ROGUE, 4)
{
    [Setting] RogueAbility _rogueAbility;

    protected override void Buff() => _rogueAbility.AddDroneQuantity((int)GetStat(SkillConstants.ROGUE_BONUS_DRONE));
}
