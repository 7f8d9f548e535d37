/*
 * Keeps the contact modifiers of a bullet, readies them at spawn and hands them each contact in
 * list order.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMBulletContactWrapper() : WMBaseWrapper<AWMBulletContact>([])
{
    public void ResetOnSpawn()
    {
        foreach (var modifier in InterChangeModifiers)
        {
            modifier.ResetOnSpawn();
            modifier.OnActive();
        }
    }

    public void Process(in BulletContactParam contactParam)
    {
        foreach (var modifier in InterChangeModifiers) modifier.OnTriggerProcess(contactParam);
    }

    /// <summary>Where one of the same row or class is there already, its stacking rule decides.</summary>
    public void AddContactMod(AWMBulletContact bulletContact)
    {
        // Independent skips the search, so it is added even beside its like. Otherwise a like one
        // absorbs the newcomer through Join, or, if the newcomer is Unstackable, the newcomer is
        // dropped.
        var known = bulletContact.StackType == WMStackType.Independent ? null : FindAlike(bulletContact);
        if (known is null) AddModManual(bulletContact);
        else if (bulletContact.StackType != WMStackType.Unstackable) known.Join(bulletContact);
    }

    /// <summary>
    /// Rows with different IDs still count as alike when their exact class is the same.
    /// </summary>
    AWMBulletContact? FindAlike(AWMBulletContact contact) =>
        InterChangeModifiers.Find(other => other.ID == contact.ID || other.GetType() == contact.GetType());
}
