/*
 * Paints the day cells of the attendance pack. BindData asks for the number of today's day and
 * gives each cell its index and the state that StateOf works out. It runs again on
 * DayChangedSignal, so an open window follows the change of day.
 */
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>The days of the attendance pack, from the day on which it was bought.</summary>
[PopupInfo("CheckAttendance", isCloseWhenTapOutside: true)]
public sealed class CheckAttendancePresenter(SignalBus signalBus, UserRecordManager userRecordManager) : BasePopupPresenter<CheckAttendanceView>(signalBus)
{
    public override void BindData()
    {
        int today = AttendanceDayBtn.GetGapDay(userRecordManager);
        for (int day = 0; day < View.AttendanceDayBtns.Count; day++) View.AttendanceDayBtns[day].SetUp(day, StateOf(day, today));
    }

    /// <summary>
    /// Fires RefreshPackage before the window closes, so listeners hear of it on each way out that
    /// goes through here.
    /// </summary>
    public override void CloseView()
    {
        SignalBus.Fire<RefreshPackage>();
        base.CloseView();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn?.OnClick.Add(CloseView);
        View.Listen<DayChangedSignal>(BindData);
    }

    /// <summary>
    /// Days count from 0. With today = 3, day 4 is Available, day 3 is CanReceive if
    /// AttendanceCheck agrees, and an unclaimed day 2 is Missed. The claim is tested before that,
    /// so a claimed day 3 is Received.
    /// </summary>
    AttendanceRewardState StateOf(int day, int today)
    {
        if (day > today) return AttendanceRewardState.Available;
        if (userRecordManager.CheckReceivedAttendanceRewardAtDay(day)) return AttendanceRewardState.Received;
        return day == today && userRecordManager.AttendanceCheck(day) ? AttendanceRewardState.CanReceive : AttendanceRewardState.Missed;
    }
}
