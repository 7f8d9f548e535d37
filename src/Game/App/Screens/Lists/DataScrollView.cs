using Drellix.Engine.Tweens;

namespace Drellix.Game.App.Screens.Lists;

/// <summary>Shows a list of mixed records in a recycling list: each record chooses its kind of row.</summary>
public abstract class DataScrollView : Component, IListDelegate
{
    /// <summary>Seconds.</summary>
    const float ScrollTime = 0.2f;

    [Setting] protected RecyclingList scroller;
    [Setting("Records in each row.")] protected int numberOfCellsPerRow = 1;

    public List<Data> Data { get; private set; } = [];

    /// <summary>Index of the last row in view; -1 while there is none.</summary>
    public int LastShown => scroller.EndIndex;

    /// <summary>Shows other records, from the top.</summary>
    public virtual void LoadData(List<Data> data)
    {
        Data = data;
        scroller.ReloadData(0);
        ScrollToTop();
    }

    /// <summary>Shows the records as they are by now, where the player has left the list.</summary>
    public void Renew(List<Data> data)
    {
        Data = data;
        scroller.ReloadData();
    }

    /// <summary>Lets the rows in view look at their records again.</summary>
    public void RefreshActiveCellView() => scroller.RefreshActiveCellViews();

    /// <summary>Takes other records for the next time that the list asks; the rows in view stay.</summary>
    public void UpdateData(List<Data> data) => Data = data;

    /// <summary>To the first record, also in a list that lies on its side.</summary>
    public void ScrollToTop() => scroller.NormalPosition = scroller.Axis == ScrollAxis.Horizontal ? Vector2.UnitY : Vector2.One;

    /// <summary>Jumps to a record; beyond the last one means the end.</summary>
    public void MoveScrollViewToItem(int index) => scroller.JumpToDataIndex(index);

    public void ScrollToItem(int index, Action? completeAction = null) =>
        scroller.JumpToDataIndex(index, ease: Ease.InCirc, seconds: ScrollTime, completed: completeAction);

    int IListDelegate.GetNumberOfCells(RecyclingList scroller) => (Data.Count + numberOfCellsPerRow - 1) / numberOfCellsPerRow;

    float IListDelegate.GetCellViewSize(RecyclingList scroller, int dataIndex) => SizeOf(Data[dataIndex * numberOfCellsPerRow]);

    ListCell? IListDelegate.GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        if (TemplateOf(Data[dataIndex * numberOfCellsPerRow]) is not { } template || scroller.TakeCell(template) is not { } cell) return null;
        cell.SetData(Data, dataIndex * numberOfCellsPerRow);
        return cell;
    }

    protected override void OnCreated() => scroller.Delegate = this;

    protected abstract float SizeOf(Data item);

    protected abstract ListCell? TemplateOf(Data item);
}
