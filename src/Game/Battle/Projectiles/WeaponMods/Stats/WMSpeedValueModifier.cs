namespace Drellix.Game.Battle.Projectiles;

/// <summary>Numbers of the row: world units a second.</summary>
public sealed class WMSpeedValueModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override void ApplyOnShoot() => _owner.ActualBulletStat.bulletSpeed = _record.FloatArr[0];
}
