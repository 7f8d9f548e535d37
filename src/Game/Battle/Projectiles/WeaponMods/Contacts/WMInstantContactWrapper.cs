/*
 * Holds the contact modifiers of the current shot: Replace swaps the whole set, ResetOnSpawn
 * readies them, and Process passes them each contact.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMInstantContactWrapper() : WMBaseWrapper<AWMBulletInstantContactModifier>([])
{
    /// <summary>Those of another shot.</summary>
    public void Replace(List<AWMBulletInstantContactModifier>? modifiers)
    {
        InterChangeModifiers.Clear();
        // Null leaves the list empty, so nothing of the shot before stays.
        if (modifiers is null) return;
        foreach (var modifier in modifiers) AddModManual(modifier);
    }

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
        foreach (var modifier in InterChangeModifiers) modifier.Process(contactParam);
    }
}
