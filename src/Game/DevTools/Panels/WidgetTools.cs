/*
 * Lets one tab index drive two scrolling lists, a set of skill descriptions and a row of rewards.
 * Start-up prepares the tabs and rewards, then calls the same Choose that the tabs are given, so
 * the page opens in the state of the first tab.
 */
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
    [Setting("The list that jumps to a row.")] ScrollRectSnapTo _snapping;
    /// <summary>
    /// Choose indexes this array and _ensured by tab, so both need at least as many rows as there
    /// are tabs.
    /// </summary>
    [Setting("Rows to which the list jumps, one for each tab.", Required = true)] UIRect[] _snapped = [];
    [Setting("The list that moves only as far as a row needs.")] ScrollRectEnsureVisible _ensuring;
    [Setting("Rows that are brought into view, one for each tab.", Required = true)] UIRect[] _ensured = [];
    [Setting("Levels of a skill, one for each tab.", Required = true)] SkillInfo[] _skills = [];
    [Setting("Rewards of a rank, one for each tab.", Required = true)] ResourceLevelBonusItem[] _bonuses = [];

    protected override void OnStarted()
    {
        for (int i = 0; i < _tabs.Length; i++) _tabs[i].Init(i, Choose);
        // Amounts grow by 100 with each place: 100, 200, 300 and so on.
        for (int i = 0; i < _bonuses.Length; i++) _bonuses[i].Init(new ResourceRecord(ResourceType.Coin, 0, 100 * (i + 1)));
        Choose(0);
    }

    void Choose(int index)
    {
        // All tabs are deselected first, so only the chosen one stays selected and no earlier
        // choice has to be remembered.
        foreach (var tab in _tabs) tab.OnDeselect();
        _tabs[index].OnSelect();
        _snapping.SnapTo(_snapped[index]);
        _ensuring.ForceScrollNormalizedToTarget(_ensured[index]);
        for (int i = 0; i < _skills.Length; i++) _skills[i].ShowInfo(Vehicle, i, index);
        // Rewards up to and including the chosen index keep their colour: index 1 leaves 0 and 1
        // as they are and greys those from 2 on.
        for (int i = 0; i < _bonuses.Length; i++) _bonuses[i].SetGray(i > index);
    }
}
