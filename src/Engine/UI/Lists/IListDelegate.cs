namespace Drellix.Engine.UI.Lists;

/// <summary>Tells a list what it shows.</summary>
public interface IListDelegate
{
    int GetNumberOfCells(RecyclingList scroller);

    /// <summary>Length of a row along the list, in canvas units; 0 is allowed.</summary>
    float GetCellViewSize(RecyclingList scroller, int dataIndex);

    /// <summary>A row from <see cref="RecyclingList.TakeCell"/>, filled for its new place.</summary>
    ListCell? GetCellView(RecyclingList scroller, int dataIndex, int cellIndex);
}
