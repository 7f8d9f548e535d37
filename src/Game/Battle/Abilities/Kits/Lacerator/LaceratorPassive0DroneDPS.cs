namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the saws hurt; from the beginning.</summary>
public sealed class LaceratorPassive0DroneDPS() : APassiveAbility(VehicleConstants.LACERATOR, 0)
{
    protected override void OnCreated() => _kitValues.Of<ChainSawValues>().DpsMultiply = GetStat(SkillConstants.LACERATOR_DRONE_DPS) / 100;
}
