namespace Drellix.Game.Battle.Abilities;

/// <summary>How much harder plasma hits after a gate; from the beginning.</summary>
public sealed class RiftPassive0GateChangeDPS() : APassiveAbility(VehicleConstants.RIFT, 0)
{
    protected override void OnCreated() => _kitValues.Of<RiftGateValues>().BonusDamage = GetStat(SkillConstants.RIFT_GATE_BONUS_DPS);
}
