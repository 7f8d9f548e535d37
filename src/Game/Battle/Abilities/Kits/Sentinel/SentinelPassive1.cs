/*
 * Writes added damage and shot delay into the kit's shared SentinelTurretValues once, at creation;
 * while locked it leaves both untouched.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The turret fires faster and harder.</summary>
public sealed class SentinelPassive1() : APassiveAbility(VehicleConstants.SENTINEL, 1)
{
    protected override void OnCreated()
    {
        if (!IsUnlockPassive) return;
        var turret = _kitValues.Of<SentinelTurretValues>();
        turret.AddedDps = GetStat(SkillConstants.SENTINEL_PS1_ADD_DAMAGE);
        turret.DelayBetween = GetStat(SkillConstants.SENTINEL_PS1_DELAY_TIME);
    }
}
