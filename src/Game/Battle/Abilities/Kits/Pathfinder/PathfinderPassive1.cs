namespace Drellix.Game.Battle.Abilities;

/// <summary>Critical hits of aimed shots hurt more.</summary>
public sealed class PathfinderPassive1() : AAlivePassive(VehicleConstants.PATHFINDER, 1)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff() => _pathfinder.AddCritDMG(GetStat(SkillConstants.PATHFINDER_PS1));
}
