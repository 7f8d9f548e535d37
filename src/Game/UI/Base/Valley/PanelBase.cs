/*
 * Decides when the valley is in view and keeps the numbers around it fresh. Signals drive it:
 * ChangeTabSignal sets _isBase, ChangeStateBasementArea can hide or restore the valley within the
 * tab, and both end in ShowArea, which switches the scene, the news, the counts and the first
 * preparation of screens. OnSelectFacility runs the box of a building through Close, Init and
 * Open. Changes of staff or resources rewrite their figures whether or not the valley is in view.
 */
namespace Drellix.Game.UI.Base;

/// <summary>The tab "Base": the valley with its buildings, what the factory works on, and the way to the staff.</summary>
public sealed class PanelBase : Component
{
    [Setting("The valley; shown while nothing covers the tab.")] SceneObject? _area;
    [Setting("What the other tabs stand in.")] SceneObject? _homeBackground;
    [Setting] InfoFacility _infoFacility;
    [Setting] Button _staffBtn;
    [Setting("What the factory works on.")] UIRect _resourceTable;
    [Setting("How many people there are.")] TextWidget _staffCount;
    [Setting] NewsCenter _newsCenter;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly UserRecordManager _userRecordManager;

    /// <summary>
    /// _isBase follows the last tab signal and stays true while a screen hides only the valley;
    /// _isPrepared lets the screens be prepared once for this panel.
    /// </summary>
    bool _isBase, _isPrepared;

    public FacilityCameraFocuster? Tutorial_GetFocusFacility => _area?.Get<FacilityCameraFocuster>();

    public PanZoom? Tutorial_GetPanZoom => _area?.Get<PanZoom>();

    public Button Tutorial_GetInfoBtn => _infoFacility.DetailInfoBtn;

    public Button Tutorial_GetFunctionBtn => _infoFacility.FunctionBtn;

    /// <summary>
    /// Searched for on first use and then kept, inactive rows included. Rows added below this
    /// object later would not be refreshed.
    /// </summary>
    IReadOnlyList<ProcessResourceInfo> Resources => field ??= Object.GetAllBelow<ProcessResourceInfo>(withInactive: true);

    public Button Tutorial_GetStaffManagementButton => _staffBtn;

    public UIRect Tutorial_GetResourceTable => _resourceTable;

    public void Tutorial_OpenFacilityInfo(FacilityType type) => SelectFacility(new OnSelectFacility { type = type });

    protected override void OnCreated()
    {
        _staffBtn.OnClick.Add(OpenStaffManagement);
        Listen<HomeInitSignal>(OnHomeOpened);
        Listen<ChangeTabSignal>(OnChangeTab);
        // A request to show the valley counts only while Base is the chosen tab. After a change to
        // None, a signal with isHide = false leaves it hidden until Base is chosen again.
        Listen<ChangeStateBasementArea>(signal => ShowArea(_isBase && !signal.isHide));
        Listen<OnSelectFacility>(SelectFacility);
        Listen<AddNewStaffSignal>(ShowStaffCount);
        Listen<FuelChangedSignal>(RefreshResources);
        Listen<CMetalChangedSignal>(RefreshResources);
        Listen<PMetalChangedSignal>(RefreshResources);
        Listen<RawFuelChangedSignal>(RefreshResources);
        Listen<RawCMetalChangedSignal>(RefreshResources);
        Listen<RawPMetalChangedSignal>(RefreshResources);
    }

    protected override void OnDestroyed() => _basementRecordManager.DeactiveRecoverScan();

    /// <summary>A task leads to the barracks without a look at the valley.</summary>
    void OnHomeOpened()
    {
        if (_userRecordManager.IsOpen(Feature.Base)) _basementRecordManager.GoOnWorking();
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        _isBase = signal.targetTab == NavigateBtnEnum.Base;
        // A screen that covers the tabs leaves what is behind them as it was.
        if (signal.targetTab != NavigateBtnEnum.None) _homeBackground?.SetActive(!_isBase);
        // Comes before ShowArea, so that the staff count and amounts written there are read after
        // the duties have begun.
        if (_isBase) _basementRecordManager.BeginDuties();
        ShowArea(_isBase);
    }

    void ShowArea(bool isShown)
    {
        // Has to be read before SetActive, which would make the valley look as if it had been
        // shown all along and keep the news from appearing.
        bool wasShown = _area is { IsActive: true };
        _area?.SetActive(isShown);
        if (!isShown)
        {
            _newsCenter.ClearNews();
            return;
        }
        ShowStaffCount();
        RefreshResources();
        // A second tap on the tab takes no notice away.
        if (!wasShown) _newsCenter.ShowNews();
        if (!_isPrepared) PrepareScreens();
    }

    void ShowStaffCount() => _staffCount.Write(_basementRecordManager.GetAllStaff().Count);

    void PrepareScreens()
    {
        // Set before the work starts, so that showing the valley again meanwhile doesn't begin a
        // second round. The list covers each screen that the buttons of InfoFacility can open; a
        // new one there belongs here too.
        _isPrepared = true;
        ScreenPreparation.InTurn(LifeToken,
            _screenManager.PrepareScreen<OverviewBarrackPresenter>, _screenManager.PrepareScreen<BarrackPresenter>,
            _screenManager.PrepareScreen<OverviewFactoryInfoPresenter>, _screenManager.PrepareScreen<FactoryPresenter>,
            _screenManager.PrepareScreen<OverviewTechLabPresenter>, _screenManager.PrepareScreen<TechLabPresenter>,
            _screenManager.PrepareScreen<OverviewServiceCenterInfoPresenter>, _screenManager.PrepareScreen<ServiceCenterPresenter>,
            _screenManager.PrepareScreen<StaffManagerPresenter>, _screenManager.PrepareScreen<SupplementInfoPresenter>,
            _screenManager.PrepareScreen<InfoAttachmentCraftItemPresenter>, _screenManager.PrepareScreen<InfoVehicleCraftItemPresenter>,
            _screenManager.PrepareScreen<InfoCraftItemPresenter>, _screenManager.PrepareScreen<DeploymentReportPresenter>,
            _screenManager.PrepareScreen<ManualAssignStaffCWPresenter>).Forget(this);
    }

    void SelectFacility(OnSelectFacility signal)
    {
        // Another tap on the same building leaves its box alone instead of sliding it in anew.
        if (_infoFacility.IsShowing && _infoFacility.Type == signal.type) return;
        // The order matters: Close clears IsShowing and Init sets it again for the new type, then
        // Open replaces the slide down with one from below. With Init first, Close would mark the
        // new box as closed.
        _infoFacility.Close();
        _infoFacility.Init(signal.type);
        _infoFacility.Open();
    }

    void OpenStaffManagement()
    {
        _signalBus.Fire(new ChangeStateBasementArea { isHide = true });
        // None makes _isBase false, so the valley returns only with the next choice of Base, while
        // the background of the other tabs stays as it was.
        _signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.None });
        _screenManager.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel { Type = FacilityType.Barrack, IsFromArea = true });
    }

    void RefreshResources()
    {
        foreach (var resource in Resources) resource.Refresh();
    }
}
