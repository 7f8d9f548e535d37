namespace Drellix.Game.UI.Battle;

/// <summary>A difficulty: with a star once it was won, with a lock before its turn. A locked one can still be looked at.</summary>
public sealed class LevelModeToggle : Component
{
    const string Lock = "lock", Star = "star";

    static readonly Colour _starColour = new(1, 0.79f, 0.25f);

    [Setting] public LevelDifficulty Difficulty { get; private set; }
    [Setting] Toggle _button;
    [Setting("Tells whether it is locked or won.")] Image _sign;

    public Toggle Toggle => _button;

    /// <param name="latestDifficulty">The highest one that may be played.</param>
    public void CheckLock(bool isLevelReached, LevelDifficulty latestDifficulty, bool isWon)
    {
        bool isLocked = !isLevelReached || latestDifficulty < Difficulty;
        _button.Style = isLocked ? "difficultyLocked" : "difficulty";
        _sign.Object.SetActive(isLocked || isWon);
        _sign.Icon = isLocked ? Lock : Star;
        if (!isLocked) _sign.Colour = _starColour;
    }
}
