namespace Drellix.Game.Battle.Abilities;

/// <summary>Aimed shots are critical more often; from the beginning.</summary>
public sealed class PathfinderPassive0() : AAlivePassive(VehicleConstants.PATHFINDER, 0)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff() => _pathfinder.AddCritRate(GetStat(SkillConstants.PATHFINDER_PS0));
}
