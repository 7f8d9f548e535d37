/*
 * Runs the screen that lists the staff of one facility at a time. ShowTab fires
 * ChangeStaffMngTabSignal, whose handler sets the name and calls BindFacilityStaffData, so a
 * change asked for by another window takes the same path. That method loads _staffs and the
 * facility's figures, and BindStaffScrollData fills the list and empties _selectedStaffs. Select
 * and remove signals change the selection, which AssignManual passes on with the current facility.
 * BindData has to add the listeners before it shows the first tab, or its signal would go unheard
 * here.
 */
using System.Globalization;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Base;

/// <summary>The people of the base, place by place: looked at, sorted, locked, moved and dismissed.</summary>
[ScreenInfo("StaffManagerScreen")]
public sealed class StaffManagerPresenter(
    SignalBus signalBus, Container container, UserRecordManager player, BasementRecordManager basement, IScreenManager screenManager)
    : BaseScreenPresenter<StaffManagerView, StaffMngScreenModel>(signalBus), IRehearsing
{
    const string LevelColour = "FBC844";

    /// <summary>Frames after which people who fell ill are told of.</summary>
    const int IllnessDelay = 5;

    /// <summary>Frames after which the news begin.</summary>
    const int NewsDelay = 7;

    /// <summary>
    /// One instance serves each change of tab, so a listener should read the type at once and not
    /// keep the signal.
    /// </summary>
    readonly ChangeStaffMngTabSignal _changeStaffMngTabSignal = new();

    List<StaffRecord> _staffs = [], _selectedStaffs = [];
    FacilityType _currentFacilityType;
    bool _isFromArea;

    public UIRect Tutorial_GetStatTable => View.StatTable;

    public Button Tutorial_GetManualAssignBtn => View.ManualAssignBtn;

    public Button Tutorial_GetAutoAssignBtn => View.ReAutoAssignBtn;

    public Button Tutorial_GetBackBtn => View.BackBtn;

    public UIRect GetFacilityLevelTxt => View.LevelFacility;

    /// <summary>
    /// Goes by the first person in the list, so the list must not be empty. Null when no row stands
    /// for that person's best facility.
    /// </summary>
    public StaffStatItemView? Tutorial_GetHighestStat() =>
        View.StatItems.FirstOrDefault(row => (int)row.PointType == basement.GetHighestStatPointId(_staffs[0].StatPoints));

    /// <summary>
    /// The number of the type is the index, so the buttons have to stand in the order of
    /// FacilityType.
    /// </summary>
    public Button Tutorial_GetFacilityBtn(FacilityType type) => View.FacilityBtns[(int)type];

    public Button? Tutorial_GetSelectCurrentStaffBtn() => View.StaffScrollView.GetFirstItem<StaffInfoView>()?.GetSelectBtn();

    /// <summary>Shows the first place where somebody works; -1 when nobody does.</summary>
    public int Tutorial_SwapToTabHaveStaff()
    {
        FacilityType[] places = [FacilityType.Barrack, FacilityType.Factory, FacilityType.ServiceCenter, FacilityType.TechLab];
        // With nobody in Barrack and three people in Factory, found is 1 and Factory is shown,
        // whatever the later places hold.
        int found = Array.FindIndex(places, place => basement.GetStaffQuantity(place) > 0);
        if (found < 0) return -1;
        ShowTab(places[found]);
        return (int)places[found];
    }

    /// <summary>
    /// Goes past the signal, so it works without the listeners that BindData adds.
    /// </summary>
    public void Rehearse() => BindFacilityStaffData(FacilityType.Barrack);

    public override void CloseView()
    {
        base.CloseView();
        // The area comes back, and the Base tab with it, just when the screen was opened from
        // there.
        if (!_isFromArea) return;
        SignalBus.Fire(new ChangeStateBasementArea { isHide = false });
        SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Base });
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BackBtn.OnClick.Add(CloseView);
        View.ManualAssignBtn.OnClick.Add(AssignManual);
        View.ArrangeBtn.OnClick.Add(ArrangeStaff);
        View.ReAutoAssignBtn.OnClick.Add(ReAutoAssignStaff);
    }

    protected override void BindData(StaffMngScreenModel screenModel)
    {
        // Ends earlier subscriptions before they are made again, so that binding twice does not
        // handle a signal twice.
        Dispose();
        Listen<ChangeStaffMngTabSignal>(OnStaffMngTabChange);
        Listen<ShowInfoStaffSignal>(ShowInfoSelectedStaff);
        Listen<SelectStaffToListSignal>(OnSelectStaffToList);
        Listen<RemoveStaffFromListSignal>(OnRemoveStaffFromList);
        Listen<ReloadTabStaffMng>(ReloadList);
        Listen<ChangeTabSignal>(OnChangeTab);
        _isFromArea = screenModel.IsFromArea;
        // Comes before ShowTab, so that the list and the head count are read after this check.
        basement.CheckStaffStuckInDeployment();
        ShowTab(screenModel.Type);
        TutorialObjects.Add(player, TutorialIndex.FacilityLevel, View.Transform, "TutorialFacilityLevelTrigger", container);
        // The illness notice is asked for two frames before the news.
        View.Later(Wait.Frames(IllnessDelay), OpenNoticeIllness);
        View.Later(Wait.Frames(NewsDelay), View.NewsCenter.ShowNews);
    }

    void ShowTab(FacilityType type)
    {
        _changeStaffMngTabSignal.type = type;
        SignalBus.Fire(_changeStaffMngTabSignal);
    }

    void OnStaffMngTabChange(ChangeStaffMngTabSignal signal)
    {
        View.NameSelectedFacility.Text = basement.GetFacilityName(signal.type);
        BindFacilityStaffData(signal.type);
    }

    void ReloadList() => BindFacilityStaffData(_currentFacilityType);

    void BindFacilityStaffData(FacilityType type)
    {
        _currentFacilityType = type;
        _staffs = basement.GetStaffInFacility(type);
        BindStaffScrollData();
        View.FacilityLevelNumberTMP.Text = $"<color=#{LevelColour}>{basement.GetFacilityLevel(type)}</color>";
        View.ShowPlace(type);
        View.LevelFacility.Object.SetActive(type.IsWorkplace());
        // There is a bed for everybody who is ill, and it is good when nobody needs one.
        bool isForIll = type == FacilityType.MedicalBay;
        int people = basement.GetStaffQuantity(type);
        View.StaffQuantityTMP.Text = isForIll ? $"{people}" : string.Create(CultureInfo.InvariantCulture, $"{people}/{basement.GetFacilityCapacity(type)}");
        View.NobodyTMP.Text = isForIll ? ScriptLocalization.medical_bay_text : ScriptLocalization.nobody_here;
        View.ManualAssignBtn.Object.SetActive(!isForIll);
    }

    /// <summary>Nobody is taken into the choice any more, and the first one is looked at.</summary>
    void BindStaffScrollData()
    {
        // A new list and not Clear: AssignManual hands the old one to another window, which still
        // works with it when this screen is bound again.
        _selectedStaffs = [];
        ShowSelection();
        List<Data> rows = [.. _staffs.Select(staff => new DataStaffItem(staff.ID))];
        // Null for an empty place. ChosenStaff and the detail view are given that null too, and
        // the text about nobody being here appears.
        var first = rows.FirstOrDefault() as DataStaffItem;
        View.World.Part<ChosenStaff>().Row = first;
        View.StaffScrollView.LoadData(rows);
        View.StaffDetailInfoView.Init(first);
        View.NobodyText.Object.SetActive(first is null);
    }

    void ShowInfoSelectedStaff(ShowInfoStaffSignal signal)
    {
        if (signal.data is { } data) View.StaffDetailInfoView.Init(data);
    }

    void OnSelectStaffToList(SelectStaffToListSignal signal)
    {
        // Unknown IDs and people already chosen are passed over, so nobody counts twice in the
        // number on the button.
        if (basement.GetStaffWithId(signal.staffId) is { } staff && !_selectedStaffs.Contains(staff)) _selectedStaffs.Add(staff);
        ShowSelection();
    }

    void OnRemoveStaffFromList(RemoveStaffFromListSignal signal)
    {
        _selectedStaffs.RemoveAll(staff => staff.ID == signal.staffId);
        ShowSelection();
    }

    void ShowSelection()
    {
        int count = _selectedStaffs.Count;
        string move = ScriptLocalization.move_staff;
        View.ManualAssignBtn.Interactable = count > 0;
        View.ManualAssignBtn.IsOff = count == 0;
        View.ManualAssignBtn.Text = count == 0 ? move : $"{move} {count}";
    }

    void AssignManual() => screenManager.OpenScreen<ManualAssignStaffCWPresenter, ManualStaffToAssignModel>(
        new ManualStaffToAssignModel { staffs = _selectedStaffs, facilityType = _currentFacilityType });

    /// <summary>Whoever is best at anything comes first, until the list is filled again.</summary>
    void ArrangeStaff()
    {
        // Swaps whenever a later person has a higher best stat: bests of 3, 9, 5 become 9, 3, 5
        // and then 9, 5, 3. The list is sorted in place and loaded again, which also empties the
        // selection.
        for (int i = 0; i < _staffs.Count; i++)
            for (int j = i + 1; j < _staffs.Count; j++)
                if (_staffs[i].StatPoints.Max() < _staffs[j].StatPoints.Max()) (_staffs[i], _staffs[j]) = (_staffs[j], _staffs[i]);
        BindStaffScrollData();
    }

    void ReAutoAssignStaff() => screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
    {
        title = ScriptLocalization.auto_assign_confirm,
        hideButtons = false,
        callback = isYes =>
        {
            // Nothing moves without a yes. Afterwards the current facility is read again, since
            // its people may have changed.
            if (!isYes) return;
            basement.ReAssignAllUnlockedStaff();
            ReloadList();
        },
    });

    /// <summary>A lesson goes first; the list waits for the next opening.</summary>
    void OpenNoticeIllness()
    {
        if (CanvasTutorials.Instance is { IsPerformingTutorial: true }) return;
        if (basement.GetListSickStaffNeedToNotify() is { Count: > 0 } sick)
            screenManager.OpenScreen<IllStaffNoticeCWPresenter, IllStaffNoticeModel>(new IllStaffNoticeModel { staffs = sick });
    }

    /// <summary>Another tab of the home screen takes the place of this screen.</summary>
    void OnChangeTab(ChangeTabSignal signal)
    {
        // Calls the base method and not the override above, which could fire ChangeTabSignal for
        // Base and pull the player back from the tab just chosen.
        if (signal.targetTab != NavigateBtnEnum.Base) base.CloseView();
    }
}
