namespace Drellix.Game.UI.Home.Windows;

/// <summary>The calendar of the month: one reward for each day on which the player comes.</summary>
[PopupInfo("CheckMonthlyReward", isCloseWhenTapOutside: true)]
public sealed class CheckMonthlyRewardPresenter(SignalBus signalBus, UserRecordManager userRecordManager, MonthlyRewardBlueprint rewardBlueprint)
    : BasePopupPresenter<CheckMonthlyRewardView>(signalBus)
{
    MonthlyCheckBtn? DayToDouble => View.AttendanceDayBtns.FirstOrDefault(day => day.CanDouble);

    public override void BindData()
    {
        Dispose();
        View.CloseBtn?.OnClick.Add(CloseView);
        View.AdsBtn?.OnClick.Add(() => DayToDouble?.OnClickAds());
        SignalBus.Subscribe<CheckAttendanceSignal>(ShowAdsButton);
        SignalBus.Subscribe<DayChangedSignal>(Refresh);
        Refresh();
    }

    public override void FirstLook()
    {
        for (int i = 0; i < View.WeekTMPs.Count; i++) View.WeekTMPs[i].Text = View.World.Texts.Format("week_x", i + 1);
    }

    public override void Dispose()
    {
        View.CloseBtn?.OnClick.RemoveAll();
        View.AdsBtn?.OnClick.RemoveAll();
        SignalBus.Unsubscribe<CheckAttendanceSignal>(ShowAdsButton);
        SignalBus.Unsubscribe<DayChangedSignal>(Refresh);
        base.Dispose();
    }

    void Refresh()
    {
        int claimed = userRecordManager.GetMonthlyLoginReward().RewardTimes;
        for (int day = 0; day < View.AttendanceDayBtns.Count; day++)
        {
            var cell = View.AttendanceDayBtns[day];
            bool exists = rewardBlueprint.TryGetValue(day, out var row);
            cell.Object.SetActive(exists);
            if (!exists) continue;
            var state = day < claimed ? LoginRewardState.Received
                : day == claimed && userRecordManager.CheckRefreshMonthlyLoginReward() ? LoginRewardState.CanReceive : LoginRewardState.Available;
            cell.SetUp(day, state, row!.Reward, row.Bonus);
        }
        ShowAdsButton();
    }

    void ShowAdsButton()
    {
        if (View.AdsBtn is not { } button) return;
        var today = DayToDouble;
        button.Object.SetActive(today is not null);
        if (today is not null) button.Text = $"2 × {today.DoubleReward.Amount / 2}";
    }
}
