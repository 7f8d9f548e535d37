/*
 * Hands a row's share of the item list to its cells and passes refreshes, menu closing and
 * searches on to them.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A row of item cells.</summary>
public sealed class CellItemView : ListCell
{
    BaseItem[] Cells => field ??= [.. Object.GetAllBelow<BaseItem>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        // Cells past the end of the list get null, as in a last row that is not full.
        for (int i = 0; i < Cells.Length; i++) Cells[i].SetData(firstIndex + i < data.Count ? data[firstIndex + i] as ItemData : null);
    }

    public override void Refresh()
    {
        foreach (var cell in Cells) cell.Refresh();
    }

    public void HideDropDown()
    {
        foreach (var cell in Cells) cell.HideDropDown();
    }

    /// <summary>
    /// Null when the row does not hold the item. Cells without data are passed over, whatever their
    /// mapID says.
    /// </summary>
    public BaseItem? Find(int mapID) => Array.Find(Cells, cell => cell.Data is not null && cell.mapID == mapID);
}
