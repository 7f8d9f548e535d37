namespace Drellix.Game.Battle.Projectiles;

/// <summary>Scales the damage of one shot.</summary>
/// <param name="shootDamagePercent">100 leaves it as it is.</param>
public sealed class WMInstantCustomDamageMod(WMStatModifierRecord record, float shootDamagePercent) : AWMBulletInstantStatModifier(record)
{
    public override void ApplyOnShoot(AWMPlayerBullet targetBullet) => targetBullet.ActualBulletStat.ChangeDamageByPercentage(shootDamagePercent - 100);
}

/// <summary>Makes the bullets of one shot faster.</summary>
public sealed class WMInstantCustomSpeedMod(WMStatModifierRecord record, float speedIncreasePercent) : AWMBulletInstantStatModifier(record)
{
    public override void ApplyOnShoot(AWMPlayerBullet targetBullet) => targetBullet.ActualBulletStat.ChangeSpeedByPercentage(speedIncreasePercent);
}

/// <summary>A focused shot: its critical chance, in percent, takes the place of the vehicle's.</summary>
public sealed class WMInstantFocusStatMod(WMStatModifierRecord record, float critDamageAdditional, float critChance) : AWMBulletInstantStatModifier(record)
{
    public override void ApplyOnShoot(AWMPlayerBullet targetBullet)
    {
        targetBullet.ActualBulletStat.CritChance = critChance;
        targetBullet.ActualBulletStat.CritMultiply += critDamageAdditional;
        if (targetBullet is WMMirageBullet mirage) mirage.UseFocusVisual();
    }
}
