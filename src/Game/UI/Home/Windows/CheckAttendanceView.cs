/*
 * Hands the close button and the day cells to CheckAttendancePresenter.
 */
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

public sealed class CheckAttendanceView : BaseView
{
    [Setting] Button? closeBtn;
    [Setting("Left out, all cells below it.")] AttendanceDayBtn[] attendanceDayBtns = [];

    public Button? CloseBtn => closeBtn;

    /// <summary>
    /// With no cells set, the first call searches for them, hidden ones too, and keeps the result
    /// for later calls.
    /// </summary>
    public IReadOnlyList<AttendanceDayBtn> AttendanceDayBtns =>
        attendanceDayBtns.Length > 0 ? attendanceDayBtns : attendanceDayBtns = [.. Object.GetAllBelow<AttendanceDayBtn>(withInactive: true)];
}
