/*
 * Holds a set of bullets that callers fill and empty; adding one twice or removing an absent one
 * leaves the set as it was and logs a warning.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves the player's bullets.</summary>
[Coming]
public sealed class PlayerBulletManager : Singleton<PlayerBulletManager>
{
    readonly HashSet<AWMPlayerBullet> _bullets = new(30);

    public void AddBullet(AWMPlayerBullet bullet)
    {
        if (!_bullets.Add(bullet)) Log.Warning("This bullet is already added in m_bulletList.");
    }

    public void RemoveBullet(AWMPlayerBullet bullet)
    {
        if (!_bullets.Remove(bullet)) Log.Warning("This bullet is not found in m_bulletList.");
    }
}
