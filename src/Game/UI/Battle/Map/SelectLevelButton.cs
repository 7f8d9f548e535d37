namespace Drellix.Game.UI.Battle;

/// <summary>A level on the map, with a star for each difficulty on which it was won.</summary>
public sealed class SelectLevelButton : Component
{
    [Setting] Button _button;
    [Setting] Stars _stars;
    [Setting("Turns around the newest level.")] SceneObject? _ring;
    [Setting("It has a mask in place of its number.")] bool _isBossLevel;
    [Setting("Look of a level that was won.", Names = "Style")] string _won = "levelWon";
    [Setting("Look of the one that comes next.", Names = "Style")] string _newest = "levelNewest";
    [Setting("Look of those behind it.", Names = "Style")] string _ahead = "levelAhead";

    public int LevelIndex { get; private set; }

    public Button BtnLevel => _button;

    /// <param name="stars">Difficulties on which it was won.</param>
    public void SetUpButton(int levelIndex, int stars, bool isNewest)
    {
        LevelIndex = levelIndex;
        if (!_isBossLevel) _button.Text = $"{levelIndex + 1}";
        _stars.Lit = stars;
        _button.Style = isNewest ? _newest : stars > 0 ? _won : _ahead;
        _ring?.SetActive(isNewest);
    }
}
