/*
 * Gives DespawnBullet to events as a target: it returns the bullet to its pool at once, or through
 * Later in the next played frame.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Ends a bullet when something happens to it.</summary>
public sealed class BulletManualDespawner : Component
{
    [Setting] VlyBullet _bullet;
    [Setting("Only in the next frame, so that others still find it.")] bool _waitAFrame = true;

    public void DespawnBullet()
    {
        if (_waitAFrame) Later(Wait.NextPlayedFrame, End);
        else End();
    }

    void End() => PoolServices.DeSpawnBullet(_bullet);
}
