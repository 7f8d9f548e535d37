namespace Drellix.Game.Battle.Projectiles;

/// <summary>Numbers of the row: seconds of flight.</summary>
public sealed class WMBulletLifeTimeValueModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override void ApplyOnShoot() => _owner.ActualBulletStat.lifeTime = _record.FloatArr[0];
}
