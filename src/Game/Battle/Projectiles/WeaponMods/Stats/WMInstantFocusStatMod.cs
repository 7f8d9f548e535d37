namespace Drellix.Game.Battle.Projectiles;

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
