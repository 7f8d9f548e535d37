namespace Drellix.Game.Battle.Projectiles;

/// <summary>Scales the damage of a bullet. Strategies and split bullets add it by hand.</summary>
public sealed class WMCustomDamageModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override int ID => WMStatModifierWrapper.CUSTOME_DAMAGE_MOD_ID;

    /// <summary>100 leaves it as it is.</summary>
    public float OnShootPercentage { get; set; } = 100;

    public override void ApplyOnShoot() => _owner.ActualBulletStat.ChangeDamageByPercentage(OnShootPercentage - 100);
}
