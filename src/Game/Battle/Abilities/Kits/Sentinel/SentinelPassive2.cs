/*
 * Stores extra seconds in the shared SentinelTurretValues, which the turret adds to its own
 * lifetime when enabled.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The turret stands longer.</summary>
public sealed class SentinelPassive2() : APassiveAbility(VehicleConstants.SENTINEL, 2)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<SentinelTurretValues>().ActiveTime = GetStat(SkillConstants.SENTINEL_PS2_DURATION_TIME);
    }
}
