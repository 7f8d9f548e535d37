/*
 * Holds the modifiers of a single shot and applies them to its bullet.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMInstantStatModifierWrapper() : WMBaseWrapper<AWMBulletInstantStatModifier>([])
{
    /// <summary>Those of another shot.</summary>
    public void Replace(List<AWMBulletInstantStatModifier>? modifiers)
    {
        // Cleared before the null check, so a shot without modifiers does not keep those of the
        // last one.
        InterChangeModifiers.Clear();
        if (modifiers is null) return;
        foreach (var modifier in modifiers) AddModManual(modifier);
    }

    public void ApplyOnShoot(AWMPlayerBullet targetBullet)
    {
        foreach (var modifier in InterChangeModifiers) modifier.ApplyOnShoot(targetBullet);
    }
}
