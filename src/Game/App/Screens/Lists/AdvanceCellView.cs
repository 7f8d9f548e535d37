namespace Drellix.Game.App.Screens.Lists;

/// <summary>A row that knows what it can show.</summary>
public abstract class AdvanceCellView : ListCell
{
    /// <summary>The kind of data that it shows.</summary>
    public abstract string Type { get; }

    /// <summary>Its length along the list, in canvas units.</summary>
    public abstract float CellViewSize(Data data);
}
