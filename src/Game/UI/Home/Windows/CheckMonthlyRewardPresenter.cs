/*
 * Shows the month's login rewards and lets the player take today's. Refresh gives each cell its
 * state from the number of rewards already claimed, then ShowChoice decides between the plain
 * button and the dropdown that can double the reward. Refresh runs on binding and on a change of
 * day, while CheckAttendanceSignal runs ShowChoice alone.
 */
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>The calendar of the month: one reward for each day on which the player comes.</summary>
[PopupInfo("CheckMonthlyReward", isCloseWhenTapOutside: true)]
public sealed class CheckMonthlyRewardPresenter(SignalBus signalBus, UserRecordManager userRecordManager, MonthlyRewardBlueprint rewardBlueprint)
    : BasePopupPresenter<CheckMonthlyRewardView>(signalBus)
{
    /// <summary>
    /// Read from the cells, so it is right only after Refresh has set them up. It is null when
    /// nothing can be claimed, and a click on the button then does nothing.
    /// </summary>
    MonthlyCheckBtn? Today => View.AttendanceDayBtns.FirstOrDefault(static day => day.CanReceive);

    public override void BindData() => Refresh();

    public override void FirstLook()
    {
        for (int i = 0; i < View.WeekTMPs.Count; i++) View.WeekTMPs[i].Text = View.World.Texts.Format("week_x", i + 1);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn?.OnClick.Add(CloseView);
        View.TodayBtn.OnClick.Add(() => Today?.OnClickReceive());
        View.Listen<CheckAttendanceSignal>(ShowChoice);
        View.Listen<DayChangedSignal>(Refresh);
    }

    void Refresh()
    {
        int claimed = userRecordManager.GetMonthlyLoginReward().RewardTimes;
        for (int day = 0; day < View.AttendanceDayBtns.Count; day++)
        {
            var cell = View.AttendanceDayBtns[day];
            // A cell without a row in the blueprint is hidden and not set up.
            bool exists = rewardBlueprint.TryGetValue(day, out var row);
            cell.Object.SetActive(exists);
            if (!exists) continue;
            // Rewards are claimed in order, counted from 0. With claimed = 4, cells 0 to 3 are
            // Received and cell 4 is CanReceive if the player may check in now; otherwise it is
            // Available, like those after it.
            var state = day < claimed ? LoginRewardState.Received
                : day == claimed && userRecordManager.CanCheckMonthlyLogin() ? LoginRewardState.CanReceive : LoginRewardState.Available;
            cell.SetUp(day, state, row!.Reward, row.Bonus);
        }
        ShowChoice();
    }

    void ShowChoice()
    {
        View.DropdownCheck.Hide();
        // The choice beside the day has a button of its own.
        View.TodayBtn.Object.SetActive(Today is { CanDouble: false });
        // The cells have their places one frame after they were shown.
        if (View.IsOn) View.Later(Wait.Frames(2), () =>
        {
            // The cell is looked up after the wait, not before, so the dropdown goes by the state
            // that the cells have by then.
            if (View.AttendanceDayBtns.FirstOrDefault(day => day.CanDouble) is { } today) View.DropdownCheck.ShowDropdown(today);
        });
    }
}
