namespace Drellix.Game.Battle.Projectiles;

/// <summary>Leaves the numbers as they are.</summary>
public sealed class WMDefaultStatModifier(WMStatModifierRecord record) : AWMBulletStatModifier(record)
{
    public override void ApplyOnShoot()
    {
    }
}
