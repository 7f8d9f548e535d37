/*
 * Lays out the materials in rows of equal height, each row handing its cells their share of the
 * list.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The materials for a limit break, several in a row.</summary>
public sealed class ChooseResourceScrollView : DataScrollView
{
    [Setting("A row with its cells.")] ListCell _row;
    [Setting("Its height in canvas units.")] float _rowHeight = 284;

    protected override float SizeOf(Data item) => _rowHeight;

    protected override ListCell TemplateOf(Data item) => _row;
}

/// <summary>A row of materials.</summary>
public sealed class LimitBreakRow : ListCell
{
    /// <summary>
    /// Inactive cells count, because a cell without data switches itself off.
    /// </summary>
    LimitBreakItem[] Cells => field ??= [.. Object.GetAllBelow<LimitBreakItem>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        // With 4 cells, firstIndex 4 and 6 entries, the first two cells show entries 4 and 5 and
        // the others hide.
        for (int i = 0; i < Cells.Length; i++) Cells[i].ShowItemData(firstIndex + i < data.Count ? data[firstIndex + i] as DataEquipment : null);
    }
}
