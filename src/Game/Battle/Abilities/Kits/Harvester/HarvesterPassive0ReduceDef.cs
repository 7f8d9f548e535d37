/*
 * Lays a negative percentage bonus on the owner's defence as the skill starts and takes it off as
 * the skill ends.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Less defence during the skill.</summary>
public sealed class HarvesterPassive0ReduceDef() : ASkillActivePassive(VehicleConstants.HARVESTER, 0)
{
    [Inject] readonly PlayerSkillStaticConfigsBlueprint _skillStaticConfigs;

    readonly StatBonus _defence = new(StatModType.PercentAdd);

    protected override void Active()
    {
        // The sign is turned here: a config value of 0.2 becomes -0.2.
        _defence.Value = -_skillStaticConfigs.HarvesterReduceDefPercent;
        _defence.PutOn(OwnerStats?.defense);
    }

    protected override void DeActive() => _defence.TakeOff();
}
