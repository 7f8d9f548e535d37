/*
 * Adds to the count that SetUpConfigAbility assigns, so Buff must come after it or the bonus is
 * overwritten.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>More saws in the ring.</summary>
public sealed class LaceratorPassive3BonusDrone() : AAlivePassive(VehicleConstants.LACERATOR, 3)
{
    [Setting] LaceratorAbility _laceratorAbility;

    protected override void Buff() => _laceratorAbility.TotalDrones += (int)GetStat(SkillConstants.LACERATOR_BONUS_DRONE);
}
