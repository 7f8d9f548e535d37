namespace Drellix.Game.UI.Battle;

/// <summary>A level on the map, with a star for each difficulty on which it was won.</summary>
public sealed class SelectLevelButton : Component
{
    /// <summary>The newest level is larger than all others by this.</summary>
    const float Newest = 1.2f;

    [Setting] Button _button;
    [Setting] Stars _stars;
    [Setting("Holds the stars, once they can be won.")] SceneObject _strip;
    [Setting("Hangs at a level that isn't open yet.")] SceneObject _lock;
    [Setting("Turns around the newest level.")] SceneObject? _ring;
    [Setting("Behind the last level of a chapter, once that is open.")] SceneObject? _glory;
    [Setting("It has a mask in place of its number.")] bool _isBossLevel;
    [Setting("Look of a level that was won.", Names = "Style")] string _won = "levelWon";
    [Setting("Look of the one that comes next.", Names = "Style")] string _newest = "levelNewest";
    [Setting("Look of those behind it.", Names = "Style")] string _ahead = "levelAhead";

    public int LevelIndex { get; private set; }

    public Button BtnLevel => _button;

    /// <summary>On the road, from the middle of the chapter.</summary>
    public Vector2 Place
    {
        get;
        set => ((UIRect)Transform).AnchoredPosition = field = value;
    }

    /// <param name="stars">Difficulties on which it was won.</param>
    public void SetUpButton(int levelIndex, int stars, bool isNewest)
    {
        LevelIndex = levelIndex;
        if (!_isBossLevel) _button.Text = $"{levelIndex + 1}";
        _stars.Lit = stars;
        _button.Style = isNewest ? _newest : stars > 0 ? _won : _ahead;
        _ring?.SetActive(isNewest);
        bool isOpen = isNewest || stars > 0;
        _strip.SetActive(isOpen);
        _lock.SetActive(!isOpen);
        _glory?.SetActive(isOpen);
        Transform.LocalScale = new Vector3(isNewest ? Newest : 1);
        // Without stars below it the button alone stands on the road.
        var rect = (UIRect)Transform;
        float lower = isOpen ? 0 : (rect.Height - (_button.Look.Size?.Y ?? rect.Height)) / 2;
        rect.AnchoredPosition = Place - new Vector2(0, lower);
    }
}
