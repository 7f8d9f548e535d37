namespace Drellix.Game.UI.Base;

public static class StaffReports
{
    const int CardsInRow = 3;

    /// <summary>Rows of cards. Whoever has left the base meanwhile is passed over.</summary>
    public static IEnumerable<StaffReportData> InThrees(BasementRecordManager basement, IEnumerable<int> ids) =>
        ids.Select(basement.GetStaffWithId).OfType<StaffRecord>().Chunk(CardsInRow).Select(row => new StaffReportData { Staffs = [.. row] });
}
