namespace Drellix.Game.Battle.Projectiles;

/// <summary>Does nothing by itself: conditions ask for its kind of effect.</summary>
public sealed class WMMarkOnHitEffectTrigger(WMContactModifierRecord record) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param)
    {
    }
}
