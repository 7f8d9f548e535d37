/*
 * Keeps a set of registered bullets in which each stands once; adding a known one or removing an
 * unknown one changes nothing and only logs a warning.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves all pattern bullets of a scene.</summary>
[Coming]
public sealed class VlyBulletManager : Singleton<VlyBulletManager>
{
    readonly HashSet<VlyBullet> _bullets = [];

    public void AddBullet(VlyBullet bullet)
    {
        if (!_bullets.Add(bullet)) Log.Warning("This bullet is already added in m_bulletList.");
    }

    public void RemoveBullet(VlyBullet bullet)
    {
        if (!_bullets.Remove(bullet)) Log.Warning("This bullet is not found in m_bulletList.");
    }
}
