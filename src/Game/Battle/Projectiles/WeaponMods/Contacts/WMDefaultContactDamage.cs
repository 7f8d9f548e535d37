/*
 * Deals damage at ratio 1, the full 100 percent, at the contact point, and skips a missing or
 * destroyed target.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts what the bullet touches.</summary>
public sealed class WMDefaultContactDamage(WMContactModifierRecord record) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param)
    {
        if (param.ContactCombat is { } combat && !combat.IsDestroyed()) _owner.InflictDamage(combat, param.PointContact, 1);
    }
}
