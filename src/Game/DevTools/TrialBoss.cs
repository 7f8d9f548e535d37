namespace Drellix.Game.DevTools;

/// <summary>Takes health from the boss of the level, to look at what it does next.</summary>
public sealed class TrialBoss : Component
{
    /// <param name="percent">Of its full health.</param>
    public void Hurt(int percent) =>
        LevelManager.Instance.AliveEnemies.Find(static enemy => enemy.IsBoss)?.TakeDamageByHealthPercent(percent, KilledBy.PlayerShot, WMGunType.Neutral);
}
