/*
 * Hands the percentage on as an increase, without taking off 100 as the damage modifier of a shot
 * does.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Makes the bullets of one shot faster.</summary>
public sealed class WMInstantCustomSpeedMod(WMStatModifierRecord record, float speedIncreasePercent) : AWMBulletInstantStatModifier(record)
{
    public override void ApplyOnShoot(AWMPlayerBullet targetBullet) => targetBullet.ActualBulletStat.ChangeSpeedByPercentage(speedIncreasePercent);
}
