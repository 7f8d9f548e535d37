/*
 * Keeps the current tab of the home scene and moves the bar and the panels to match. Buttons, Back
 * and other code fire ChangeTabSignal; OnChangeTab receives it, and ReloadNavigateBarVisual either
 * slides to the new tab or handles a repeat of the current one. The number of a tab is also its
 * index among the buttons and panels, so these orders must agree. OnViewReady binds the buttons,
 * opens the view and places the first panel before it starts to listen.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Home;

/// <summary>
/// The root of the home scene: five tabs side by side and the bar that leads to them. <see cref="ChangeTabSignal"/> is the one
/// way to change the tab, from wherever it comes.
/// </summary>
[ScreenInfo("HomeScreen")]
public sealed class HomeScreenPresenter(
    SignalBus signalBus, Container container, IScreenManager screenManager, GameClientTracker gameClientTracker,
    UserRecordManager userRecordManager, ArrivalQueue arrivals, InsecureAnalytic visits)
    : BaseScreenPresenter<HomeScreenView>(signalBus)
{
    /// <summary>
    /// One instance serves all the changes made by ChangeTab, so a listener that keeps it would see
    /// the values of a later change.
    /// </summary>
    readonly ChangeTabSignal _changeTabSignal = new();

    /// <summary>
    /// Only ReloadNavigateBarVisual changes it, and OnViewReady places the panels to match this
    /// first value.
    /// </summary>
    NavigateBtnEnum _currentNavigateButtonType = NavigateBtnEnum.Home;

    public override void BindData()
    {
        TutorialObjects.Add(userRecordManager, TutorialIndex.FirstTouchGacha, View.HomeViewPanel.Transform, "HighlightGachaFirstTouch", container);
        TutorialObjects.Add(userRecordManager, TutorialIndex.ResourceOverview, View.BaseViewPanel, "BaseResourceTutorialButton", container);
        TutorialObjects.Add(userRecordManager, TutorialIndex.StaffManagement, View.BaseViewPanel, "BaseLockItem", container);
    }

    public override void OpenView()
    {
        base.OpenView();
        SignalBus.Fire<HomeInitSignal>();
        arrivals.StartVisit();
        gameClientTracker.ClearBooster();
        gameClientTracker.ResetSelection();
        AudioManager.PlayPlaylistClip("BG", "ost_main_menu");
        // No refresh when another tab is current, or when a screen waiting to be opened belongs to
        // another tab.
        if (_currentNavigateButtonType == NavigateBtnEnum.Home
            && (!gameClientTracker.HasScreenToOpen || gameClientTracker.GetScreenToOpen().InTab == NavigateBtnEnum.Home))
            RefreshTabs().Forget(this);
    }

    /// <summary>Back leads to the home tab first, and from there out of the game.</summary>
    public override bool EscapeAction()
    {
        // Judged by the tab alone: from Garage the first Back goes Home and returns false, the
        // second returns true.
        if (_currentNavigateButtonType == NavigateBtnEnum.Home) return true;
        ChangeTab(NavigateBtnEnum.Home);
        return false;
    }

    /// <summary>Popups leave the vehicle in sight, blurred like all the rest.</summary>
    public override void OnOverlap()
    {
        base.OnOverlap();
        // The pattern also fails when there is no current screen, and the preview then stays on.
        if (screenManager.CurrentScreen is { IsPopup: false }) SetPreview(false);
    }

    public override void OnFocus()
    {
        base.OnFocus();
        // Turned on whatever covered the screen; after a popup it was never off.
        SetPreview(true);
    }

    public void OnClick_OpenShopPanel() => ChangeTab(NavigateBtnEnum.Shop);

    public void OnClick_OpenBasePanel() => ChangeTab(NavigateBtnEnum.Base);

    public void OnClick_OpenHomePanel()
    {
        ChangeTab(NavigateBtnEnum.Home);
        // The signal only changes the tab beneath. A screen lying on top has to be closed as well
        // for the home tab to be seen.
        if (screenManager.CurrentScreen != this) screenManager.CloseCurrentScreen();
    }

    public void OnClick_OpenGaragePanel() => ChangeTab(NavigateBtnEnum.Garage);

    public void OnClick_OpenEventPanel() => ChangeTab(NavigateBtnEnum.Event);

    public NavigateBtnEnum GetCurrentTab() => _currentNavigateButtonType;

    public HomePanelView GetHomePanel() => View.HomeViewPanel;

    public UIRect GetBasePanel() => View.BaseViewPanel;

    public UIRect GetGaragePanel() => View.GarageViewPanel;

    public Button GetNavigateButtonHome() => ButtonOf(NavigateBtnEnum.Home);

    public Button GetNavigateButtonGarage() => ButtonOf(NavigateBtnEnum.Garage);

    public Button GetNavigateButtonBase() => ButtonOf(NavigateBtnEnum.Base);

    public Button? GetGachaButton() => View.HomeViewPanel.GachaBtn;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        Bind(NavigateBtnEnum.Shop, OnClick_OpenShopPanel);
        Bind(NavigateBtnEnum.Base, OnClick_OpenBasePanel);
        Bind(NavigateBtnEnum.Home, OnClick_OpenHomePanel);
        Bind(NavigateBtnEnum.Garage, OnClick_OpenGaragePanel);
        Bind(NavigateBtnEnum.Event, OnClick_OpenEventPanel);
        OpenView();
        // Set directly, for a signal for Home would count as a repeat and move neither the bar nor
        // the panels.
        ShowChosen(NavigateBtnEnum.Home);
        View.SlidingPanelContainer.SlideContainer((int)NavigateBtnEnum.Home, isFirstShow: true);
        // Signals fired during OpenView above do not reach this listener.
        View.Listen<ChangeTabSignal>(OnChangeTab);
        arrivals.Run(this, View.LifeToken).Forget(this);
    }

    void OnChangeTab(ChangeTabSignal signal) => ReloadNavigateBarVisual(signal.targetTab, signal.tab);

    void ReloadNavigateBarVisual(NavigateBtnEnum type, int tab)
    {
        if (type == NavigateBtnEnum.None) return;
        // A repeat does not slide again. In the shop it passes on the tab within the shop, so a
        // signal with tab 2 becomes a BackToBuyPackageSignal with tab 2.
        if (type == _currentNavigateButtonType)
        {
            if (type == NavigateBtnEnum.Shop) SignalBus.Fire(new BackToBuyPackageSignal { tab = tab });
            View.SlidingPanelContainer.CompleteSlideAction();
            return;
        }
        if (type == NavigateBtnEnum.Shop) SignalBus.Fire<ResetAnimShop>();
        if (type == NavigateBtnEnum.Shop) visits.Collect(InsecureAnalytic.Shop);
        else if (type == NavigateBtnEnum.Garage) visits.Collect(InsecureAnalytic.Garage);
        // Set before the slide, so that a second signal for this tab counts as a repeat even while
        // the panels still move.
        _currentNavigateButtonType = type;
        ShowChosen(type);
        View.SlidingPanelContainer.SlideContainer((int)type, isFirstShow: false);
    }

    void ChangeTab(NavigateBtnEnum tab)
    {
        (_changeTabSignal.targetTab, _changeTabSignal.tab) = (tab, 0);
        SignalBus.Fire(_changeTabSignal);
    }

    /// <summary>Lets all that belongs to the tab show the present state, unless a hurried finger has chosen another one.</summary>
    async Task RefreshTabs()
    {
        // A frame later OnViewReady has finished and the listeners it adds are in place. The token
        // ends the wait together with the view.
        await Delay.NextFrame(View.LifeToken);
        // For this class the signal is a repeat that starts no new slide; it serves other
        // listeners, such as the objects that belong to a vehicle.
        if (_currentNavigateButtonType == NavigateBtnEnum.Home) SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Home });
    }

    void SetPreview(bool isOn)
    {
        // The "or" belongs to the pattern, so this reads as (Home or Garage) and Exists. Instance
        // is touched only when a viewer exists, and the other tabs leave it alone.
        if (_currentNavigateButtonType is NavigateBtnEnum.Home or NavigateBtnEnum.Garage && GarageViewer.Exists) GarageViewer.Instance.SetEnableView(isOn);
    }

    void ShowChosen(NavigateBtnEnum tab)
    {
        // Goes through all the buttons, so that the one chosen before is switched off in the same
        // pass.
        for (int i = 0; i < View.BtnNavigates.Count; i++) View.BtnNavigates[i].ReloadSelectingStatus(i == (int)tab);
    }

    void Bind(NavigateBtnEnum tab, Action act) => ButtonOf(tab).OnClick.Add(act);

    /// <summary>
    /// The tab has to be one with a button, as its number is used as an index unchecked.
    /// </summary>
    Button ButtonOf(NavigateBtnEnum tab) => View.BtnNavigates[(int)tab].Button;
}
