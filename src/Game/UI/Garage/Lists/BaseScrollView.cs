using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Item cells, several in a row, of which one is chosen.</summary>
public abstract class BaseScrollView : DataScrollView, IPointerDown
{
    const float MoveTime = 0.2f;

    [Setting("A row with its cells.")] ListCell cellViewPrefab;
    [Setting("Its height in canvas units.")] float cellViewSize = 284;
    [Setting("Height of the menu that opens below a cell.")] float _menuSize = 110;

    [Inject] protected readonly SignalBus _signal;

    int _awaited = -1;

    /// <summary>Brings the row of an item into view at once.</summary>
    public void MoveScrollViewToMapID(int mapID) => MoveScrollViewToItem(GetIndexWithMapID(mapID));

    /// <summary>Its row; the first one when it is not listed.</summary>
    public int GetIndexWithMapID(int mapID) => Math.Max(0, Data.FindIndex(data => data is ItemData item && item.MapID == mapID)) / numberOfCellsPerRow;

    /// <summary>Its cell, if it is in view.</summary>
    public BaseItem? GetItemWithMapID(int mapID)
    {
        foreach (var row in scroller.Cells)
            if (row is CellItemView cells && cells.Find(mapID) is { } found) return found;
        return null;
    }

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    /// <summary>Lets the cells in view look at their items again.</summary>
    public void RefreshItems() => scroller.RefreshActiveCellViews();

    /// <summary>Lists what has changed. The player stays where he is, and an open menu stays too.</summary>
    /// <param name="chosen">The map id of the item that he has chosen; -1 for none.</param>
    public void Renew(List<Data> data, int chosen)
    {
        bool isMenuOpen = GetItemWithMapID(chosen) is { IsMenuOpen: true };
        data.Choose(chosen);
        UpdateData(data);
        scroller.ReloadData();
        if (isMenuOpen) OpenMenuOf(chosen);
    }

    /// <summary>Marks one item as chosen, and no other.</summary>
    /// <param name="mapID">-1 for none.</param>
    public void Choose(int mapID) => Data.Choose(mapID);

    /// <summary>A touch beside the cells closes the menu.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        foreach (var row in scroller.Cells) (row as CellItemView)?.HideDropDown();
    }

    /// <summary>As soon as the cell of the item stands.</summary>
    protected void OpenMenuOf(int mapID) => _awaited = mapID;

    /// <summary>The last row leaves room for a menu below it.</summary>
    protected override float SizeOf(Data item) =>
        Data.IndexOf(item, (Data.Count - 1) / numberOfCellsPerRow * numberOfCellsPerRow) < 0 ? cellViewSize : cellViewSize + _menuSize;

    protected override ListCell TemplateOf(Data item) => cellViewPrefab;

    protected override void OnCreated()
    {
        base.OnCreated();
        _signal.Subscribe<ChooseItemSignal>(OnChooseItem);
    }

    protected override void OnLate()
    {
        if (_awaited < 0 || GetItemWithMapID(_awaited) is not { } cell) return;
        _awaited = -1;
        cell.ShowDropDown();
    }

    void OnChooseItem(ChooseItemSignal signal)
    {
        if (signal.baseItem.Data is not { } chosen || !Data.Contains(chosen)) return;
        _awaited = -1;
        Choose(chosen.MapID);
        int row = GetIndexWithMapID(chosen.MapID);
        float start = scroller.StartOf(row), end = start + cellViewSize + _menuSize, view = scroller.Viewport.Height;
        if (start < scroller.Offset.Y) scroller.JumpToDataIndex(row, ease: Ease.OutQuad, seconds: MoveTime);
        else if (end > scroller.Offset.Y + view) scroller.MoveTo(new Vector2(0, end - view), MoveTime, Ease.OutQuad);
    }
}
