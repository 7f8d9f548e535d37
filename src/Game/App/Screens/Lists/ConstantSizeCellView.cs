namespace Drellix.Game.App.Screens.Lists;

/// <summary>A row that is equally long for all that it shows.</summary>
public abstract class ConstantSizeCellView : AdvanceCellView
{
    [Setting("Length along the list, in canvas units.")] float _cellViewSize;

    public override float CellViewSize(Data data) => _cellViewSize;
}
