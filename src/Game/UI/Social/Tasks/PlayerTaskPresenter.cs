/*
 * Runs the task popup with its daily and weekly tabs. ChooseTab shows one TaskPage, loads its
 * list, then draws the counts, the road and the time left; _tab decides which page the Page
 * property hands out. A claim made in a row arrives as ReceivePlayerTaskSignal and only refreshes
 * the counts, while ReceiveAll claims the whole page and reloads its list. Tabs, TabViews and
 * TabDots are matched by index, with the daily page at 0.
 */
namespace Drellix.Game.UI.Social;

/// <summary>Tasks of the day and of the week.</summary>
[PopupInfo("PlayerTask", isCloseWhenTapOutside: true)]
public sealed class PlayerTaskPresenter(SignalBus signalBus, StaffRewards staff) : BasePopupPresenter<PlayerTaskView>(signalBus)
{
    const int Daily = 0, SecondsPerDay = 86400;

    /// <summary>It always ticks by seconds.</summary>
    readonly AutoCountdownTimer _timer = new(999, 999999, 999999999);

    int _tab;

    TaskPage Page => View.TabViews[_tab];

    public override void BindData()
    {
        Listen<DayChangedSignal>(StartTimer);
        Listen<NewTasksSignal>(OnNewTasks);
        Listen<ReceivePlayerTaskSignal>(() => ShowCount(drives: true));
        ChooseTab(_tab);
    }

    /// <summary>The next visit begins with the day again. Under another window the tasks stay as they were.</summary>
    public override void CloseView()
    {
        base.CloseView();
        _tab = Daily;
    }

    public override void Dispose()
    {
        base.Dispose();
        _timer.Dispose();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.ReceiveAllBtn.OnClick.Add(ReceiveAll);
        for (int i = 0; i < View.Tabs.Length; i++)
        {
            // A copy for each turn: the lambdas would otherwise share i, and a later tap would ask
            // for a tab past the last one.
            int tab = i;
            View.Tabs[i].OnClick.Add(() => ChooseTab(tab));
        }
    }

    /// <summary>What was claimed on one page counts on the other.</summary>
    void ChooseTab(int tab)
    {
        _tab = tab;
        for (int i = 0; i < View.Tabs.Length; i++)
        {
            View.Tabs[i].Chosen = i == tab;
            View.TabViews[i].Object.SetActive(i == tab);
        }
        Page.Load();
        ShowCount(drives: false);
        StartTimer();
    }

    void ShowCount(bool drives)
    {
        View.TextCompleted.Text = $"{ScriptLocalization.complete}: {Page.Claimed}/{Page.Total}";
        View.Road.Show(Page.Claimed, Page.Total, drives);
        View.ReceiveAllBtn.IsOff = Page.Claimable == 0;
        // The dots ask the other page too, so a weekly task that can be claimed is seen while the
        // daily tab is open.
        for (int i = 0; i < View.TabDots.Length; i++) View.TabDots[i].Object.SetActive(View.TabViews[i].Claimable > 0);
    }

    void OnNewTasks()
    {
        Page.Load();
        ShowCount(drives: false);
    }

    void StartTimer()
    {
        // The week ends with the day of index 6. At index 2 four whole days follow today, so 4 *
        // 86400 = 345600 seconds are added to what is left of today; at index 6 nothing is added.
        int days = _tab == Daily ? 0 : 6 - TimeUtils.GetCurrentDayIndexOfWeek();
        long left = TimeUtils.GetSecondLeftInDay() + (long)days * SecondsPerDay;
        ShowTime(left);
        _timer.StartCountDownFromTimestamp(TimeUtils.GetCurrentTimestampInSeconds() + left, ShowTime);
    }

    void ShowTime(long left) => View.TextTime.Text = View.World.Texts.Format("refresh_in_x", TimeUtils.GetTimeLeftText(left));

    void ReceiveAll()
    {
        // An empty result ends the method before any signal goes out. After a claim the list is
        // reloaded only once ClaimAllRewardSignal was fired, for the rows decide by their old
        // state whether to fly.
        var rewards = Page.ClaimAll(out int count);
        if (rewards.Length == 0) return;
        SignalBus.Fire(new ClaimAllRewardSignal());
        SignalBus.Fire(new ReceivePlayerTaskSignal { taskMissionType = Page.Type, missionCompletedAmount = count });
        staff.Receive(rewards, shows: true);
        Page.Load();
        ShowCount(drives: true);
    }
}

public sealed class PlayerTaskView : BaseView
{
    [Setting("Of the day, of the week.")] public Button[] Tabs { get; private set; } = [];

    [Setting("Lit while something can be claimed there.")] public UIRect[] TabDots { get; private set; } = [];

    [Setting("In the order of the tabs.")] public TaskPage[] TabViews { get; private set; } = [];

    [Setting] public DayRoad Road { get; private set; }

    [Setting] public Button ReceiveAllBtn { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting("When new tasks come.")] public TextWidget TextTime { get; private set; }

    [Setting("How many were claimed.")] public TextWidget TextCompleted { get; private set; }
}
