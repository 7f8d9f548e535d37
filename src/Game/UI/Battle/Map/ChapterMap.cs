namespace Drellix.Game.UI.Battle;

/// <summary>Ten levels of the map, behind a gate.</summary>
public sealed class ChapterMap : Component
{
    [Setting("From the first to the last.")] SelectLevelButton[] _levelButtons = [];
    [Setting] Label _title;
    [Setting] SceneObject _imgGateOpen, _imgGateClose;
    [Setting("Swaps left and right of its levels.")] bool _mirrored;
    [Setting("Leads from level to level.")] MapRoad _road;
    [Setting("What the road has to cross.")] MapBand[] _bands = [];
    [Setting("Stands beside the road.")] MapScenery _scenery;

    public SelectLevelButton[] LevelButtons => _levelButtons;

    public void SetTitle(string title) => _title.Text = title;

    /// <param name="isFirst">It lies before all gates: the one behind the squad is closed.</param>
    public void SetUp_Chapter(bool isAvailable, bool isFirst)
    {
        _imgGateOpen.SetActive(isAvailable && !isFirst);
        _imgGateClose.SetActive(!isAvailable || isFirst);
    }

    protected override void OnCreated()
    {
        var levels = Array.ConvertAll(_levelButtons, button => Place((UIRect)button.Transform));
        _road.Through(levels, _bands);
        _scenery.Around(_road, levels, _bands);
    }

    Vector2 Place(UIRect level)
    {
        if (_mirrored) level.AnchoredPosition *= new Vector2(-1, 1);
        return level.LocalPosition.Flat();
    }
}
