namespace Drellix.Game.UI.Battle;

/// <summary>A level on the map, with a star for each difficulty on which it was won.</summary>
public sealed class SelectLevelButton : Component
{
    [Setting] Button _button;
    [Setting] Stars _stars;
    [Setting("Turns around the newest level.")] SceneObject? _ring;
    [Setting("It has a mask in place of its number.")] bool _isBossLevel;

    public int LevelIndex { get; private set; }

    public Button BtnLevel => _button;

    /// <param name="stars">Difficulties on which it was won.</param>
    public void SetUpButton(int levelIndex, int stars, bool isNewest)
    {
        LevelIndex = levelIndex;
        if (!_isBossLevel) _button.Text = $"{levelIndex + 1}";
        _stars.Lit = stars;
        _button.Style = (_isBossLevel, stars > 0, isNewest) switch
        {
            (true, true, _) => "bossWon",
            (true, _, true) => "bossNewest",
            (true, _, _) => "bossAhead",
            (_, _, true) => "levelNewest",
            (_, true, _) => "levelWon",
            _ => "levelAhead",
        };
        _ring?.SetActive(isNewest);
    }
}
