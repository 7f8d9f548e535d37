/*
 * Hands its stat to the skill as the percent by which the way between two grenades shrinks.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Grenades lie closer together.</summary>
public sealed class NemesisPassive1() : AAlivePassive(VehicleConstants.NEMESIS, 1)
{
    [Setting] MainNemesisAbility _ability;

    protected override void Buff() => _ability.ReduceSpawnDistance(GetStat(SkillConstants.NEMESIS_PS1));
}
