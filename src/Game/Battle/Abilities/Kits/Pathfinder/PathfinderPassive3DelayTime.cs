/*
 * Passes the delay stat to the main ability when Buff runs, and keeps no state of its own.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Aimed shots follow faster.</summary>
public sealed class PathfinderPassive3DelayTime() : AAlivePassive(VehicleConstants.PATHFINDER, 3)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff() => _pathfinder.SetDelayTime(GetStat(SkillConstants.PATHFINDER_PS3_DELAY_TIME));
}
