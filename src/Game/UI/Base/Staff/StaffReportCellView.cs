/*
 * Gives each card below the row its report: card i takes data[firstIndex + i], so three cards at
 * firstIndex 6 show items 6 to 8.
 */
namespace Drellix.Game.UI.Base;

/// <summary>A row of a list of reports.</summary>
public sealed class StaffReportCellView : ListCell
{
    ListStaffReportInfoView[] StaffInfoList => field ??= [.. Object.GetAllBelow<ListStaffReportInfoView>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        for (int i = 0; i < StaffInfoList.Length; i++) StaffInfoList[i].InitInfo((StaffReportData)data[firstIndex + i]);
    }
}
