using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The items of an equipment panel. It begins with the item that its records mark as chosen.</summary>
public sealed class EquipmentScrollView : BaseScrollView
{
    /// <summary>-1 while no item is chosen.</summary>
    public int ChosenID => Data.Find(static data => data is ItemData { isChoose: true }) is ItemData chosen ? chosen.MapID : -1;

    /// <summary>At most one row, which leaves room below it.</summary>
    public bool IsShort => Data.Count <= numberOfCellsPerRow;

    public override void LoadData(List<Data> data)
    {
        base.LoadData(data);
        if (ChosenID is >= 0 and var chosen) MoveScrollViewToMapID(chosen);
    }
}
