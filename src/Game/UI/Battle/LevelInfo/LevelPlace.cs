/*
 * Dresses the popup by chapter, ten levels to each, counted from 0. Show picks the land and
 * landmark and, for a boss level, moves the landmark back and shows the boss; Check reports arrays
 * whose lengths do not fit together.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Shows the land in which a level lies, and the boss that waits there.</summary>
public sealed class LevelPlace : Component, IChecked
{
    const int LevelsOfChapter = 10;

    [Setting("The ground, by chapter.")] SceneObject[] _lands = [];
    [Setting("By chapter.", Names = "Icon", Required = true)] string[] _landmarks = [];
    [Setting("Two of each chapter, by their turn.", Names = "Icon", Required = true)] string[] _bosses = [];
    [Setting] Image _landmark, _boss;
    [Setting("Where the landmark stands behind a boss.")] Vector2 _behind;

    Vector2 _alone;

    public void Show(int level)
    {
        // Level 29 gives chapter 2 and turn 1, hence the boss at 2 * 2 + 1 = 5. Level 30 gives
        // chapter 3 and turn -1, hence none.
        int chapter = level / LevelsOfChapter, turn = (level % LevelsOfChapter) switch { 4 => 0, 9 => 1, _ => -1 };
        for (int i = 0; i < _lands.Length; i++) _lands[i].SetActive(i == chapter);
        _landmark.Icon = _landmarks[chapter];
        _landmark.Rect.AnchoredPosition = turn < 0 ? _alone : _behind;
        _boss.Object.SetActive(turn >= 0);
        if (turn >= 0) _boss.Icon = _bosses[chapter * 2 + turn];
    }

    public IEnumerable<string> Check()
    {
        if (_landmarks.Length != _lands.Length || _bosses.Length != _lands.Length * 2)
            yield return $"{_lands.Length} lands have {_landmarks.Length} landmarks and {_bosses.Length} bosses; each needs one and two.";
    }

    /// <summary>
    /// Has to run before the first Show, which moves the landmark and needs this place to put it
    /// back.
    /// </summary>
    protected override void OnCreated() => _alone = _landmark.Rect.AnchoredPosition;
}
