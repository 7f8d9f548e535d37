namespace Drellix.Engine.UI.Lists;

/// <summary>A row of a <see cref="RecyclingList"/>. One object shows many rows in turn.</summary>
public abstract class ListCell : Component
{
    /// <summary>Number of the row that it shows now.</summary>
    public int RowIndex { get; internal set; } = -1;

    /// <summary>The template that it was made from.</summary>
    internal SceneObject? Template { get; set; }

    /// <summary>Shows the items of a row; its first one has the given index. Indices past the end are empty places.</summary>
    public virtual void SetData(IReadOnlyList<object> data, int firstIndex)
    {
    }

    /// <summary>The list asks its visible rows to look at their data again.</summary>
    public virtual void Refresh()
    {
    }
}
