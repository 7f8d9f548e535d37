namespace Drellix.Game.Battle.Projectiles;

/// <summary>Scales the damage of one shot.</summary>
/// <param name="shootDamagePercent">100 leaves it as it is.</param>
public sealed class WMInstantCustomDamageMod(WMStatModifierRecord record, float shootDamagePercent) : AWMBulletInstantStatModifier(record)
{
    public override void ApplyOnShoot(AWMPlayerBullet targetBullet) => targetBullet.ActualBulletStat.ChangeDamageByPercentage(shootDamagePercent - 100);
}
