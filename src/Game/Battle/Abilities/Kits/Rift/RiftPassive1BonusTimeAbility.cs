/*
 * Lengthens the full time of the gate ability by a stat in seconds when Buff runs.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The gates stay open longer.</summary>
public sealed class RiftPassive1BonusTimeAbility() : AAlivePassive(VehicleConstants.RIFT, 1)
{
    [Setting] RiftAbility _riftAbility;

    protected override void Buff() => _riftAbility.AddConfigTimeAbility(GetStat(SkillConstants.RIFT_BONUS_TIME));
}
