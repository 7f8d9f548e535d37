using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.DevTools.Panels;

/// <summary>Widgets that code leads: the chosen tab says to which row lists scroll, and which rank has been reached.</summary>
public sealed class WidgetTools : Component
{
    /// <summary>The vehicle whose skill is described.</summary>
    const int Vehicle = 0;

    [Setting(Required = true)] VisualTabButton[] _tabs = [];
    [Setting("Jumps to a row.")] ScrollRectSnapTo _snapping;
    [Setting("Its rows, one for each tab.", Required = true)] UIRect[] _snapped = [];
    [Setting("Brings a row into view.")] ScrollRectEnsureVisible _ensuring;
    [Setting("Its rows, one for each tab.", Required = true)] UIRect[] _ensured = [];
    [Setting("One for each tab.", Required = true)] SkillInfo[] _skills = [];
    [Setting("One for each tab.", Required = true)] ResourceLevelBonusItem[] _bonuses = [];

    protected override void OnStarted()
    {
        for (int i = 0; i < _tabs.Length; i++) _tabs[i].Init(i, Choose);
        for (int i = 0; i < _bonuses.Length; i++) _bonuses[i].Init(new ResourceRecord(ResourceType.Coin, 0, 100 * (i + 1)));
        Choose(0);
    }

    void Choose(int index)
    {
        foreach (var tab in _tabs) tab.OnDeselect();
        _tabs[index].OnSelect();
        _snapping.SnapTo(_snapped[index]);
        _ensuring.ForceScrollNormalizedToTarget(_ensured[index]);
        for (int i = 0; i < _skills.Length; i++) _skills[i].ShowInfo(Vehicle, i, index);
        for (int i = 0; i < _bonuses.Length; i++) _bonuses[i].SetGray(i > index);
    }
}
