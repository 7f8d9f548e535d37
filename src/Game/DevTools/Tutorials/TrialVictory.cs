namespace Drellix.Game.DevTools;

/// <summary>Wins a level that a field stands for.</summary>
public sealed class TrialVictory : Component
{
    [Setting("Counted from 0.")] int _level;
    [Inject] readonly GameClientTracker _tracker;

    public void Win() => LevelManager.Instance.State = LevelState.Victory;

    /// <summary>The scene itself is no level.</summary>
    protected override void OnCreated() => _tracker.SetCurrentLevel(_level, LevelDifficulty.Easy);
}
