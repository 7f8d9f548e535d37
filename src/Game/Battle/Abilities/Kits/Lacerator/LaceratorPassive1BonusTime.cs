/*
 * Lengthens the skill's FullTime through AddTimeAbility, which adds to what is there, so each Buff
 * counts on its own.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The saws stay out longer.</summary>
public sealed class LaceratorPassive1BonusTime() : AAlivePassive(VehicleConstants.LACERATOR, 1)
{
    [Setting] LaceratorAbility _laceratorAbility;

    protected override void Buff() => _laceratorAbility.AddTimeAbility(GetStat(SkillConstants.LACERATOR_BONUS_TIME_EXIST));
}
