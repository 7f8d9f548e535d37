using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Lists;

/// <summary>The items of an equipment panel. It begins with the item that its records mark as chosen.</summary>
public sealed class EquipmentScrollView : BaseScrollView
{
    public override void LoadData(List<Data> data)
    {
        base.LoadData(data);
        if (data.Find(static each => each is ItemData { isChoose: true }) is not ItemData chosen) return;
        MoveScrollViewToMapID(chosen.MapID);
        OpenMenuOf(chosen.MapID);
    }

    protected override void OnForced(int mapID) => _signal.Fire(new ChooseEquipmentSignal { mapID = mapID });
}
