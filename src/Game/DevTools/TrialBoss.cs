namespace Drellix.Game.DevTools;

/// <summary>Takes health from the boss of the level, to look at what it does next.</summary>
public sealed class TrialBoss : Component
{
    [Setting("Counted from 0.")] int _level;
    [Inject] readonly GameClientTracker _tracker;

    /// <param name="percent">Of its full health.</param>
    public void Hurt(int percent) =>
        Victim?.TakeDamageByHealthPercent(percent, KilledBy.PlayerShot, WMGunType.Neutral);

    /// <summary>The boss, or a part where nobody can aim at the boss itself.</summary>
    static BaseEnemy? Victim => LevelManager.Instance.AliveEnemies.Find(static enemy => enemy.IsBoss) ?? LevelManager.Instance.AliveEnemies.FirstOrDefault();

    /// <summary>The scene itself is no level.</summary>
    protected override void OnCreated() => _tracker.SetCurrentLevel(_level, LevelDifficulty.Easy);
}
