namespace Drellix.Game.UI.Shared;

/// <summary>A row for one kind of record, as long as that record needs.</summary>
public abstract class ResizeWithDataCellView<T> : AdvanceCellView where T : Data
{
    public override string Type => typeof(T).Name;

    public override float CellViewSize(Data? data) => data is null ? 0 : CellViewSize((T)data);

    protected abstract float CellViewSize(T data);
}
