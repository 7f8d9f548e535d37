using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Rows whose length and size follow the number of cells: a few may be shown larger.</summary>
public sealed class GroupLayout : AGroupLayout
{
    [Setting("Cells in a row, by how many there are; the last one also counts for more.")] int[] _inRow = [5];
    [Setting("Size of the cells, by how many there are; the last one also counts for more.")] float[] _sizes = [];
    [Setting("Left out, the grid on the node that holds the cells.")] Grid? _gridLayoutGroup;

    protected override void Refresh(int rewardCount)
    {
        (_gridLayoutGroup ??= _container.Object.Get<Grid>()!).Columns = Nearest.At(_inRow, rewardCount - 1);
        if (_sizes.Length > 0) _container.LocalScale = new Vector3(Nearest.At(_sizes, rewardCount - 1));
    }
}
