namespace Drellix.Game.UI.Battle;

/// <summary>Ten levels of the map.</summary>
public sealed class ChapterMap : Component
{
    [Setting("From the first to the last.")] SelectLevelButton[] _levelButtons = [];
    [Setting] Label _title;

    public SelectLevelButton[] LevelButtons => _levelButtons;

    public void SetTitle(string title) => _title.Text = title;
}
