namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the rockets hurt; from the beginning.</summary>
public sealed class JeepPassive0() : APassiveAbility(VehicleConstants.JEEP, 0)
{
    protected override void OnCreated() => _kitValues.Of<JeepRocketPreset>().DpsMultiply = GetStat(SkillConstants.JEEP_PS0_INCREASE_DPS) / 100;
}
