namespace Drellix.Game.DevTools;

/// <summary>Takes health from the boss of the level, to look at what it does next, and leads from fight to fight.</summary>
public sealed class TrialBoss : Component
{
    [Setting("Counted from 0.")] int _level;
    [Setting("The scenes of all fights, in their order.")] string[] _fights = [];
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly SceneDirector _sceneDirector;

    /// <param name="percent">Of its full health.</param>
    public void Hurt(int percent) =>
        Victim?.TakeDamageByHealthPercent(percent, KilledBy.PlayerShot, WMGunType.Neutral);

    public void Repeat() => _sceneDirector.LoadInnerLoadingScene(World.Scenes.Active.Name);

    public void GoToNext() =>
        _sceneDirector.LoadInnerLoadingScene(_fights[(Array.IndexOf(_fights, World.Scenes.Active.Name) + 1) % _fights.Length]);

    /// <summary>The boss, or a part where nobody can aim at the boss itself.</summary>
    static BaseEnemy? Victim => LevelManager.Instance.AliveEnemies.Find(static enemy => enemy.IsBoss) ?? LevelManager.Instance.AliveEnemies.FirstOrDefault();

    /// <summary>The scene itself is no level.</summary>
    protected override void OnCreated() => _tracker.SetCurrentLevel(_level, LevelDifficulty.Easy);
}
