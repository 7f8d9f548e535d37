/*
 * Adds the stat, cut to a whole number, to the ability's count of gates.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>More gates.</summary>
public sealed class RiftPassive3BonusGate() : AAlivePassive(VehicleConstants.RIFT, 3)
{
    [Setting] RiftAbility _riftAbility;

    protected override void Buff() => _riftAbility.TotalGates += (int)GetStat(SkillConstants.RIFT_BONUS_GATE);
}
