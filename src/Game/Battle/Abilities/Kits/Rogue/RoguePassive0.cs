namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the beams hurt; from the beginning.</summary>
public sealed class RoguePassive0() : APassiveAbility(VehicleConstants.ROGUE, 0)
{
    protected override void OnCreated() => _kitValues.Of<RogueLaserValues>().DpsMultiply = GetStat(SkillConstants.ROGUE_DRONE_DPS) / 100;
}
