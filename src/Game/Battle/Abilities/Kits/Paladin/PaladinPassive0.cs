/*
 * Hands its percent and the interval to the skill, whose field turns the percent into damage at
 * that moment.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the field hurts; from the beginning.</summary>
public sealed class PaladinPassive0() : AAlivePassive(VehicleConstants.PALADIN, 0)
{
    [Setting] MainPaladinAbility _paladin;
    [Setting("Seconds from one time to the next.")] float _timeTakeDamage = 0.2f;

    protected override void Buff() => _paladin.SetUpElectricRange(GetStat(SkillConstants.PALADIN_PS0), _timeTakeDamage);
}
