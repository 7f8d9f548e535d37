/*
 * Spreads consecutive staff items over the cards below this cell.
 */
namespace Drellix.Game.UI.Base;

/// <summary>A row of staff cards.</summary>
public sealed class StaffCellView : ListCell
{
    StaffInfoView[] StaffInfoList => field ??= [.. Object.GetAllBelow<StaffInfoView>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        // Past the end a card gets null: 3 cards from index 6 of 8 items leave the third empty.
        for (int i = 0; i < StaffInfoList.Length; i++)
            StaffInfoList[i].InitInfo(firstIndex + i < data.Count ? (DataStaffItem)data[firstIndex + i] : null);
    }
}
