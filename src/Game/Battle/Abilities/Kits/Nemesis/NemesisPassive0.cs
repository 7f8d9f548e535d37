namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the grenades hurt; from the beginning.</summary>
public sealed class NemesisPassive0() : APassiveAbility(VehicleConstants.NEMESIS, 0)
{
    protected override void OnCreated() => _kitValues.Of<NemesisGrenadeValues>().Dps = GetStat(SkillConstants.NEMESIS_PS0);
}
