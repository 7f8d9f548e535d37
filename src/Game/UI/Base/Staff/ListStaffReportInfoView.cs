/*
 * Spreads the people of one report row over its cards, by position.
 */
namespace Drellix.Game.UI.Base;

/// <summary>Three report cards side by side.</summary>
public sealed class ListStaffReportInfoView : Component
{
    public StaffReportInfoView[] StaffInfoList => field ??= [.. Object.GetAllBelow<StaffReportInfoView>(withInactive: true)];

    public void InitInfo(StaffReportData data)
    {
        // With 2 people and 3 cards, the last card gets null.
        for (int i = 0; i < StaffInfoList.Length; i++) StaffInfoList[i].InitInfo(data.Staffs.ElementAtOrDefault(i));
    }
}
