/*
 * Shows a list of options as rows, one for each entry in the same order. SetInfo first makes the
 * rows that are lacking, then fills as many as there are options and hides the rest.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The rows of a group of options. Rows are kept for the next group.</summary>
public sealed class LockOptionView : Component
{
    [Setting("A row.")] SceneObject _object;
    [Setting("Holds the rows; left out, its own node.")] UIRect? _trans;

    [Inject] readonly IconRollStatSO _statSo;
    [Inject] readonly StatsBlueprint _statsBlueprint;

    /// <summary>
    /// Only grows: after five options, a list of two leaves three rows hidden and makes none.
    /// </summary>
    readonly List<StatInfoView> _statInfoViews = [];

    public void SetInfo(List<DataRollStat> infos)
    {
        // An empty list hides the whole group.
        Object.SetActive(infos.Count > 0);
        CheckToSpawn(infos.Count);
        for (int i = 0; i < _statInfoViews.Count; i++)
        {
            if (i < infos.Count) Show(_statInfoViews[i], infos[i]);
            else _statInfoViews[i].Object.Hide();
        }
    }

    void CheckToSpawn(int newCount)
    {
        while (_statInfoViews.Count < newCount) _statInfoViews.Add(World.Content.Make(_object, _trans ?? (UIRect)Transform, Container).Get<StatInfoView>()!);
    }

    void Show(StatInfoView row, DataRollStat option)
    {
        // An option with a negative index is not looked up in the blueprint and counts as a
        // percentage.
        var unit = option.index < 0 ? UnitType.Percent : _statsBlueprint[option.index].UnitType;
        row.ShowInfoInLockOption(option.index, _statSo.GetItemWithID(option.index), _statSo.GetNameWithID(option.index) ?? "",
            option.value, option.minValue, option.maxValue, unit, option.isLock, !option.isAvailable, option.isMax);
    }
}
