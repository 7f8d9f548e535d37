/*
 * Hands the widgets of the monthly calendar to CheckMonthlyRewardPresenter, which fills them and
 * listens to the buttons.
 */
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

public sealed class CheckMonthlyRewardView : BaseView
{
    [Setting] Button? closeBtn;
    [Setting("Left out, all cells below it.")] MonthlyCheckBtn[] attendanceDayBtns = [];
    [Setting("Opens beside today when an ad can double it.")] AdsDropdownCheck dropdownCheck;
    [Setting("Takes what there is today.")] Button todayBtn;
    [Setting("Titles of the weeks.")] TextWidget[] weekTMPs = [];

    public Button? CloseBtn => closeBtn;

    /// <summary>
    /// The index of a cell is its day, so the order of the cells matters. When none are set they
    /// are searched for once, hidden ones too, and kept.
    /// </summary>
    public IReadOnlyList<MonthlyCheckBtn> AttendanceDayBtns =>
        attendanceDayBtns.Length > 0 ? attendanceDayBtns : attendanceDayBtns = [.. Object.GetAllBelow<MonthlyCheckBtn>(withInactive: true)];

    public Button TodayBtn => todayBtn;

    public AdsDropdownCheck DropdownCheck => dropdownCheck;

    public IReadOnlyList<TextWidget> WeekTMPs => weekTMPs;
}
