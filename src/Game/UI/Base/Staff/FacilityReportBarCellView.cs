/*
 * Passes consecutive report rows to the heading bars below this cell.
 */
namespace Drellix.Game.UI.Base;

/// <summary>A heading in a list of reports.</summary>
public sealed class FacilityReportBarCellView : ListCell
{
    FacilityReportBarInfoView[] FacilityReport => field ??= [.. Object.GetAllBelow<FacilityReportBarInfoView>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        // Each bar needs a FacilityReportData at its index; there is no empty state for a bar.
        for (int i = 0; i < FacilityReport.Length; i++) FacilityReport[i].InitInfo((FacilityReportData)data[firstIndex + i]);
    }
}
