namespace Drellix.Game.UI.Battle;

/// <summary>Ten levels of the map, behind a gate.</summary>
public sealed class ChapterMap : Component
{
    [Setting("From the first to the last.")] SelectLevelButton[] _levelButtons = [];
    [Setting] Label _title;
    [Setting] SceneObject _imgGateOpen, _imgGateClose;
    [Setting("Leads from level to level.")] MapRoad _road;

    public SelectLevelButton[] LevelButtons => _levelButtons;

    public void SetTitle(string title) => _title.Text = title;

    /// <param name="isFirst">It lies before all gates: the one behind the squad is closed.</param>
    public void SetUp_Chapter(bool isAvailable, bool isFirst)
    {
        _imgGateOpen.SetActive(isAvailable && !isFirst);
        _imgGateClose.SetActive(!isAvailable || isFirst);
    }

    protected override void OnCreated() => _road.Through(Array.ConvertAll(_levelButtons, static button => ((UIRect)button.Transform).LocalPosition.Flat()));
}
