/*
 * Once a frame, passes the frame's time to UpdateMove of the bullets in its list, which callers
 * fill and empty through AddBullet and RemoveBullet.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves all pattern bullets of a scene, in frames.</summary>
public sealed class VlyBulletManager : Singleton<VlyBulletManager>
{
    /// <summary>
    /// Captures nothing, so one delegate serves all frames.
    /// </summary>
    static readonly Action<VlyBullet, float> _move = static (bullet, deltaTime) => bullet.UpdateMove(deltaTime);

    readonly BulletList<VlyBullet> _bulletList = new();

    public int Count => _bulletList.Count;

    public void AddBullet(VlyBullet bullet) => _bulletList.Add(bullet);

    public void RemoveBullet(VlyBullet bullet) => _bulletList.Remove(bullet);

    protected override void OnFrame() => _bulletList.MoveAll(_move, World.Time.Delta);
}
