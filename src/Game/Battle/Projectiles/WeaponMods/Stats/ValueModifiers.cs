namespace Drellix.Game.Battle.Projectiles;

/// <summary>Leaves the numbers as they are.</summary>
public sealed class WMDefaultStatModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override void ApplyOnShoot()
    {
    }
}

/// <summary>Numbers of the row: world units a second.</summary>
public sealed class WMSpeedValueModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override void ApplyOnShoot() => _owner.ActualBulletStat.bulletSpeed = _record.FloatArr[0];
}

/// <summary>Numbers of the row: seconds of flight.</summary>
public sealed class WMBulletLifeTimeValueModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override void ApplyOnShoot() => _owner.ActualBulletStat.lifeTime = _record.FloatArr[0];
}

/// <summary>Scales the damage of a bullet. Strategies and split bullets add it by hand.</summary>
public sealed class WMCustomDamageModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override int ID => WMStatModifierWrapper.CUSTOME_DAMAGE_MOD_ID;

    /// <summary>100 leaves it as it is.</summary>
    public float OnShootPercentage { get; set; } = 100;

    public override void ApplyOnShoot() => _owner.ActualBulletStat.ChangeDamageByPercentage(OnShootPercentage - 100);
}
