namespace Drellix.Game.UI.Home;

/// <summary>Rows of a fixed count.</summary>
public sealed class GroupLayout : AGroupLayout
{
    [Setting("Cells in a row.")] int _maxItemInRow = 5;
    [Setting("Left out, the grid on the node that holds the cells.")] Grid? _gridLayoutGroup;

    protected override void Refresh(int rewardCount) => (_gridLayoutGroup ??= _container.Object.Get<Grid>()!).Columns = _maxItemInRow;
}
