namespace Drellix.Game.UI.Home.Windows;

public sealed class CheckMonthlyRewardView : BaseView
{
    [Setting] Button? closeBtn;
    [Setting("Left out, all cells below it.")] MonthlyCheckBtn[] attendanceDayBtns = [];
    [Setting("Doubles the reward of today for an ad; shown while that is possible.")] Button? adsBtn;
    [Setting("Titles of the weeks.")] TextWidget[] weekTMPs = [];

    public Button? CloseBtn => closeBtn;

    public IReadOnlyList<MonthlyCheckBtn> AttendanceDayBtns =>
        attendanceDayBtns.Length > 0 ? attendanceDayBtns : attendanceDayBtns = [.. Object.GetAllBelow<MonthlyCheckBtn>(withInactive: true)];

    public Button? AdsBtn => adsBtn;

    public IReadOnlyList<TextWidget> WeekTMPs => weekTMPs;
}
