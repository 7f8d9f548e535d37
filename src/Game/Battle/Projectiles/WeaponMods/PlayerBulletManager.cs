/*
 * Keeps bullets from AddBullet until RemoveBullet and calls UpdateMove on them in OnStep.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves the squad's bullets, in physics steps.</summary>
public sealed class PlayerBulletManager : Singleton<PlayerBulletManager>
{
    /// <summary>
    /// Static, so no new delegate is made in each step; the step length comes in as an argument.
    /// </summary>
    static readonly Action<AWMPlayerBullet, float> _move = static (bullet, deltaTime) => bullet.UpdateMove(deltaTime);

    readonly BulletList<AWMPlayerBullet> _bullets = new();

    public void AddBullet(AWMPlayerBullet bullet) => _bullets.Add(bullet);

    public void RemoveBullet(AWMPlayerBullet bullet) => _bullets.Remove(bullet);

    protected override void OnStep() => _bullets.MoveAll(_move, GameTime.StepLength);
}
