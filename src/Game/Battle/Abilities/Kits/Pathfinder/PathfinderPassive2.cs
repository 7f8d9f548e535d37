/*
 * Raises the number of enemies the main ability aims at, dropping any fraction of the stat, and
 * switches on its stun.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Marks more targets, and hits stun.</summary>
public sealed class PathfinderPassive2() : AAlivePassive(VehicleConstants.PATHFINDER, 2)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff()
    {
        _pathfinder.AddNofEnemies((int)GetStat(SkillConstants.PATHFINDER_PS2));
        _pathfinder.BuffStun();
    }
}
