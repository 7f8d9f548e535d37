/*
 * Fills one row of the option list with as many options as it has StatInfoView cells, counting on
 * from firstIndex.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A row of the list of options.</summary>
public sealed class RollStatCellView : ListCell
{
    [Inject] readonly IconRollStatSO _statSo;
    [Inject] readonly StatsBlueprint _statsBlueprint;

    /// <summary>
    /// Searched once and then kept. Hidden cells must be included, because SetData hides those it
    /// does not need.
    /// </summary>
    StatInfoView[] RowCellItems => field ??= [.. Object.GetAllBelow<StatInfoView>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        for (int i = 0; i < RowCellItems.Length; i++)
        {
            // With three cells, firstIndex 6 and eight options, the cells show 6 and 7 and the
            // third is hidden.
            if (firstIndex + i < data.Count && data[firstIndex + i] is DataRollStat option) Show(RowCellItems[i], option);
            else RowCellItems[i].Object.Hide();
        }
    }

    void Show(StatInfoView view, DataRollStat option)
    {
        // A negative index has no row in the blueprint to take a unit from.
        var unit = option.index < 0 ? UnitType.Percent : _statsBlueprint[option.index].UnitType;
        view.ShowInfo(_statSo.GetItemWithID(option.index), _statSo.GetNameWithID(option.index) ?? "", option.value, unit, false, option.isMax);
    }
}
