namespace Drellix.Game.Battle.Abilities;

/// <summary>More damage during the skill; from the beginning, as all of this passive.</summary>
public sealed class HarvesterPassive0BuffAtk() : ASkillActivePassive(VehicleConstants.HARVESTER, 0)
{
    readonly StatBonus _attack = new(StatModType.PercentAdd);

    protected override void Active()
    {
        _attack.Value = GetStat(SkillConstants.HARVESTER_PS0_BUFF_ATK);
        _attack.PutOn(OwnerStats?.damage);
    }

    protected override void DeActive() => _attack.TakeOff();
}
