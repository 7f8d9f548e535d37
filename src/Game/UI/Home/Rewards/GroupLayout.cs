using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Rows of a fixed count. A few cells may be shown larger.</summary>
public sealed class GroupLayout : AGroupLayout
{
    [Setting("Cells in a row.")] int _maxItemInRow = 5;
    [Setting("Cells in a row, by how many there are; the last one also counts for more.")] int[] _inRow = [];
    [Setting("Size of the cells, by how many there are; the last one also counts for more.")] float[] _sizes = [];
    [Setting("Left out, the grid on the node that holds the cells.")] Grid? _gridLayoutGroup;

    protected override void Refresh(int rewardCount)
    {
        (_gridLayoutGroup ??= _container.Object.Get<Grid>()!).Columns = _inRow.Length > 0 ? Nearest.At(_inRow, rewardCount - 1) : _maxItemInRow;
        if (_sizes.Length > 0) _container.LocalScale = new Vector3(Nearest.At(_sizes, rewardCount - 1));
    }
}
