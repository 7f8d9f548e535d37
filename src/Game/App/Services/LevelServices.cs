namespace Drellix.Game.App.Services;

/// <summary>What all battles share.</summary>
[Coming]
public static class LevelServices
{
    /// <summary>How much stronger enemies are at a difficulty.</summary>
    public static float GetMultipleValues(LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Normal => 2,
        LevelDifficulty.Hard => 3.5f,
        _ => 1,
    };
}
