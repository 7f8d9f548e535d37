namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the turret hurts; from the beginning.</summary>
public sealed class SentinelPassive0() : APassiveAbility(VehicleConstants.SENTINEL, 0)
{
    protected override void OnCreated() => _kitValues.Of<SentinelTurretValues>().OwnDps = GetStat(SkillConstants.SENTINEL_PS0_DPS);
}
