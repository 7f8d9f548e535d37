/*
 * Connects the tabs of the skill window with the two panels that describe a passive or the squad
 * bonus. ShowTabs gives each tab its vehicle; choosing a tab, by tap or swipe, leads to ChangeTab,
 * which fills the matching panel from that tab's PassiveID. The turntable is told to show the
 * skill only for the first tab. One signal object, carrying the vehicle's id, is fired both at
 * binding and at closing.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>What a vehicle can do, a tab for each of its passives; the last tab tells what it gives to the squad.</summary>
[PopupInfo("SkillInfo", isCloseWhenTapOutside: true)]
public sealed class SkillInfoPresenter(SignalBus signalBus)
    : ConfirmWindowBasePresenter<SkillInfoView, SkillInfoModel>(signalBus), IRehearsing
{
    readonly ClickSkillSignal _clickSkillSignal = new();

    int _vehicleID, _tab;

    /// <summary>The window always begins with the skill itself.</summary>
    public override void FirstLook()
    {
        base.FirstLook();
        View.TabButtons.TurnToggleOn(0);
        View.PassiveTabGroupAnim.DoShow();
    }

    public override void CloseView()
    {
        // Checked before the base closes the window, as the signal belongs only to a window that
        // is open.
        if (ScreenStatus == ScreenStatus.Opened) SignalBus.Fire(_clickSkillSignal);
        base.CloseView();
    }

    public override void Dispose()
    {
        // The viewer may already be gone when the window is disposed of.
        if (GarageViewer.Exists) GarageViewer.Instance.ShowSkill(false);
        base.Dispose();
    }

    public void Rehearse()
    {
        // A negative current id falls back to vehicle 0.
        ShowTabs(Math.Max(0, GaragePanel.CurrentVehicleID));
        View.TabPassiveInfo.SetInfo(_vehicleID, View.Tabs[0].PassiveID);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.Listen<ChangeTabSignal>(CloseView);
        View.ImgCar.Picture = GarageViewer.Instance.GetVisual();
        View.TabButtons.ToggleTurnOn = ChangeTab;
        View.TabPassiveInfo.Upgraded = OnUpgraded;
        View.Content.OnSwipeLeft = () => TurnTo(_tab + 1);
        View.Content.OnSwipeRight = () => TurnTo(_tab - 1);
    }

    protected override void BindData(SkillInfoModel model)
    {
        base.BindData(model);
        ShowTabs(model.id);
        GarageViewer.Instance.ShowSkill(_tab == 0);
        _clickSkillSignal.id = model.id;
        SignalBus.Fire(_clickSkillSignal);
    }

    void ShowTabs(int vehicle)
    {
        _vehicleID = vehicle;
        foreach (var tab in View.Tabs) tab.SetVehicle(vehicle);
    }

    void TurnTo(int tab)
    {
        // Swiping doesn't wrap round: a swipe right on tab 0 asks for -1 and is ignored.
        if (tab >= 0 && tab < View.Tabs.Length) View.TabButtons.TurnToggleOn(tab);
    }

    void ChangeTab(int toTab)
    {
        _tab = toTab;
        // Before the window is open, only the tab is remembered; BindData tells the viewer itself.
        if (ScreenStatus == ScreenStatus.Opened) GarageViewer.Instance.ShowSkill(_tab == 0);
        var tab = View.Tabs[toTab];
        tab.RevealNotify();
        if (tab is PartyBuffToggle) View.TabPartyBuffInfo.SetInfo(_vehicleID);
        else View.TabPassiveInfo.SetInfo(_vehicleID, tab.PassiveID);
    }

    void OnUpgraded()
    {
        // Refreshes the tabs first, so that their levels are up to date when listeners hear of the
        // upgrade.
        foreach (var tab in View.Tabs) tab.RefreshUI();
        SignalBus.Fire<UpgradeSuccessPassiveSignal>();
    }
}
