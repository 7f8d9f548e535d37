/*
 * Runs the barrack screen, which slides between a list of deployments and a list of staff groups
 * for the chosen one. Rows, buttons and lessons fire selection signals, and the handlers here
 * store the choice, mark its row and refresh details and buttons. ShowInfoDeployments is the
 * common way back to the first panel: it completes what has run out, rebuilds the list and selects
 * again. Confirming leads to ShowInfoPresets and then to Dispatch, which writes to the records and
 * signals the list to reload. The records stay with BasementRecordManager; the lists here hold
 * only row data.
 */
using System.Globalization;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Base;

/// <summary>Sends staff of the barrack on deployments, and fetches those who are back.</summary>
[ScreenInfo("BarrackScreen")]
public sealed class BarrackPresenter(SignalBus signalBus, IScreenManager screenManager, BasementRecordManager basement)
    : BaseScreenPresenter<BarrackView>(signalBus), IRehearsing
{
    const int DeploymentPanel = 0, PresetPanel = 1;

    /// <summary>What one more deployment costs.</summary>
    const int TurnAds = 2, TurnCash = 100;

    readonly List<Data> _deployments = [];

    /// <summary>
    /// Replaced by a fresh search each time the staff panel opens.
    /// </summary>
    List<Data> _presets = [];
    DataDeployment? _chosen;
    DataPreset? _chosenPreset;
    bool _isChoosingStaff;

    /// <summary>
    /// Needs a chosen deployment; callers check _chosen or ChosenRecord first.
    /// </summary>
    DeploymentData ChosenRow => basement.GetDetailDeploymentData(_chosen!.typeId);

    /// <summary>
    /// Looked up anew at each use, so it shows the current state, and is null once the record has
    /// gone from the list.
    /// </summary>
    DeploymentRecord? ChosenRecord => _chosen is null ? null : Records.Find(record => record.ID == _chosen.id);

    List<DeploymentRecord> Records => basement.GetBarrackRecord().GetListDeployment();

    public DeploymentInfoView? Tutorial_GetFirstMission => View.DeploymentList.GetFirstItem<DeploymentInfoView>();

    public UIRect Tutorial_GetRewardTable => View.RewardTable;

    public RewardInfo Tutorial_GetFirstReward => View.DeploymentDetailInfo.Rewards[0];

    public Button Tutorial_GetConfirmBtn => View.ConfirmBtn.Button;

    public Button Tutorial_GetDispatchBtn => View.DispatchBtn;

    public StaffPresetInfoView? Tutorial_GetDispatchPresetTable => View.PresetList.GetFirstItem<StaffPresetInfoView>();

    /// <summary>The first lesson begins small: the easiest job comes to the top and is chosen.</summary>
    public void Tutorial_ShowEasiest()
    {
        var easy = Records.Where(record => StaffPresets.CanSend(basement, record)).MinBy(record => basement.GetDetailDeploymentData(record.TypeID).CombatPower);
        // With nothing that can be sent, easy is null, no id equals it and the list stays as it
        // was.
        if (_deployments.Find(each => ((DataDeployment)each).id == easy?.ID) is not DataDeployment easiest) return;
        _deployments.Remove(easiest);
        _deployments.Insert(0, easiest);
        View.DeploymentList.LoadData(_deployments);
        SignalBus.Fire(new SelectDeploymentSignal { data = easiest });
    }

    /// <summary>Puts the strongest group of people first, and chooses it. Otherwise the weakest stands at the top.</summary>
    public void Tutorial_ShowStrongest()
    {
        // MaxBy gives null for an empty list, which ends the method here.
        if (_presets.MaxBy(static preset => ((DataPreset)preset).power) is not DataPreset strongest) return;
        _presets.Remove(strongest);
        _presets.Insert(0, strongest);
        View.PresetList.LoadData(_presets);
        SignalBus.Fire(new SelectPresetSignal { data = strongest });
    }

    public override void BindData()
    {
        Dispose();
        // Listeners must be in place before ShowInfoDeployments below, which fires
        // SelectDeploymentSignal and relies on UpdateDeploymentStuffs to fill the details.
        Listen<UpdateDeploymentScrollListSignal>(ShowInfoDeployments);
        Listen<SelectDeploymentSignal>(UpdateDeploymentStuffs);
        Listen<SelectPresetSignal>(OnSelectPreset);
        Listen<DeploymentChangeStateSignal>(OnChangeState);
        Listen<UpdateBarrackDeploymentSignal>(OnNewOffers);
        View.Panels.SlideContainer(DeploymentPanel, isFirstShow: true);
        ShowInfoDeployments();
    }

    /// <summary>
    /// Fills the list only: no deployment is completed and no selection is fired.
    /// </summary>
    public void Rehearse() => ListDeployments();

    public override void CloseView()
    {
        // The view's own listener for tab changes can call this when the screen is closed already;
        // without the check the base would be told to show itself again.
        if (ScreenStatus == ScreenStatus.Closed) return;
        base.CloseView();
        _chosen = null;
        SignalBus.Fire(new ChangeStateBasementArea { isHide = false });
    }

    /// <summary>Back leads to the deployments first.</summary>
    public override bool EscapeAction()
    {
        if (!_isChoosingStaff) return true;
        ShowInfoDeployments();
        return false;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        // Also while another screen lies above.
        View.Listen<ChangeTabSignal>(CloseView);
        View.ConfirmBtn.SetListener(ShowInfoPresets);
        View.ReceiveAllBtn.SetListener(ReceiveAllCompleteDeployment);
        View.BackToDeploymentsBtn.OnClick.Add(ShowInfoDeployments);
        View.BackBtn.OnClick.Add(CloseView);
        View.RescueBtn.OnClick.Add(GoToRescue);
        View.DispatchBtn.OnClick.Add(Dispatch);
    }

    void ShowInfoDeployments()
    {
        // Slides only when coming from the staff panel; a plain reload of the list must not move
        // the panels.
        if (_isChoosingStaff) View.Panels.SlideContainer(DeploymentPanel, isFirstShow: false);
        _isChoosingStaff = false;
        // Has to come before the list is built, since the order of rows and the receive button
        // depend on the states it updates.
        basement.CompleteFinishedDeployments();
        ListDeployments();
        View.TurnsLeftText.Write(basement.GetDeploymentCanDoLeft());
        View.ShowNoDeployment(_deployments.Count == 0);
        // Compared by id, because ListDeployments has just made new row objects and the old choice
        // is no longer among them. If its id is gone, FindIndex gives -1 and Math.Max turns that
        // into 0, the first row.
        int place = Math.Max(0, _deployments.FindIndex(each => each is DataDeployment deployment && deployment.id == _chosen?.id));
        if (_deployments.Count == 0)
        {
            _chosen = null;
            View.DeploymentDetailInfo.Show(null);
            View.ConfirmBtn.HideButton();
        }
        else SignalBus.Fire(new SelectDeploymentSignal { data = (DataDeployment)_deployments[place] });
        View.DeploymentList.MoveScrollViewToItem(place);
        CheckStateReceiveAllBtn();
    }

    /// <summary>What is under way or over stands before what is on offer.</summary>
    void ListDeployments()
    {
        _deployments.Clear();
        // False sorts before true, so pending records go last; OrderBy is stable and keeps the
        // record order within both groups.
        foreach (var record in Records.OrderBy(record => record.State == DeploymentState.PENDING))
            _deployments.Add(new DataDeployment { id = record.ID, typeId = record.TypeID });
        View.DeploymentList.LoadData(_deployments);
    }

    void UpdateDeploymentStuffs(SelectDeploymentSignal signal)
    {
        _chosen = signal.data;
        // Compares references, so the signal must carry an object out of _deployments; an equal
        // copy would leave no row marked.
        foreach (var data in _deployments) ((DataDeployment)data).isChoose = data == _chosen;
        View.DeploymentDetailInfo.Show(ChosenRow);
        ShowConfirm();
    }

    void ShowConfirm()
    {
        // A missing record counts like one that isn't pending: the button is hidden. A pending one
        // can be confirmed while turns are left; after that the same button offers to buy one.
        if (ChosenRecord is not { State: DeploymentState.PENDING }) View.ConfirmBtn.HideButton();
        else if (basement.IsEnoughDeploymentCanDoLeft()) View.ConfirmBtn.SetBtnActive();
        else View.ConfirmBtn.SetBtnChangeFunction(ShowBuyMore, ScriptLocalization.recharge_ticket, spriteID: 0);
    }

    void OnChangeState()
    {
        CheckStateReceiveAllBtn();
        // A timer in any row can end up here, also when nothing is chosen.
        if (_chosen is not null) ShowConfirm();
    }

    /// <summary>A new day has come while the screen is open.</summary>
    void OnNewOffers(UpdateBarrackDeploymentSignal signal)
    {
        // Passes only an Add with a negative ID; other updates of deployments leave the screen
        // alone. The list is rebuilt one frame later.
        if (signal is { ID: < 0, Action: UpdateDataAction.Add }) View.Later(Wait.Frames(1), ShowNewOffers);
    }

    /// <summary>A lesson goes on where it is, with the easiest of them: its next control would else slide out of the player's reach.</summary>
    void ShowNewOffers()
    {
        // Kept now, because ShowInfoDeployments resets the field and slides back to the first
        // panel.
        bool wasChoosingStaff = _isChoosingStaff;
        ShowInfoDeployments();
        if (!CanvasTutorials.IsBusy) return;
        Tutorial_ShowEasiest();
        if (!wasChoosingStaff) return;
        ShowInfoPresets();
        Tutorial_ShowStrongest();
    }

    void CheckStateReceiveAllBtn()
    {
        if (Records.Exists(record => record.State == DeploymentState.COMPLETE)) View.ReceiveAllBtn.SetBtnActive();
        else View.ReceiveAllBtn.SetBtnDeActive();
    }

    void ShowInfoPresets()
    {
        // Checked again here, since lessons call this directly and the state may have changed
        // after the button was drawn.
        if (ChosenRecord is not { State: DeploymentState.PENDING } || !basement.IsEnoughDeploymentCanDoLeft()) return;
        _isChoosingStaff = true;
        // Clears the group picked for an earlier deployment, so ShowDispatch below keeps the
        // button off until a group is selected. With no group at all it stays off.
        _chosenPreset = null;
        var row = ChosenRow;
        _presets = StaffPresets.Find(basement, row);
        View.ShowTrip(row);
        View.PresetList.LoadData(_presets);
        View.PresetDetailInfo.Object.SetActive(_presets.Count > 0);
        View.NoPresetText.Object.SetActive(_presets.Count == 0);
        View.NoPresetText.Text = string.Format(
            CultureInfo.InvariantCulture, ScriptLocalization.not_enough_staff, row.StaffReq, ((RankType)row.Rank).GetDescription());
        ShowDispatch();
        View.Panels.SlideContainer(PresetPanel, isFirstShow: false);
        if (_presets.Count > 0) SignalBus.Fire(new SelectPresetSignal { data = (DataPreset)_presets[0] });
    }

    void OnSelectPreset(SelectPresetSignal signal)
    {
        _chosenPreset = signal.data;
        foreach (var data in _presets) ((DataPreset)data).isChoose = data == _chosenPreset;
        // Details depend on both choices: the same group has other odds on another deployment.
        View.PresetDetailInfo.Show(ChosenRow, signal.data);
        ShowDispatch();
    }

    /// <summary>
    /// One condition sets both properties: with a group chosen the button is interactable and not
    /// off, without one the reverse.
    /// </summary>
    void ShowDispatch() => View.DispatchBtn.IsOff = !(View.DispatchBtn.Interactable = _chosenPreset is not null);

    void Dispatch()
    {
        if (_chosen is not { } deployment || _chosenPreset is not { } preset) return;
        // Odds are fixed at the moment of sending. Equal power gives a success rate of 0.67 if the
        // deployment's cap allows it; the expected loss is then about 20 percent, and the nearest
        // percent in the table is taken.
        var odds = DeploymentOdds.Of(ChosenRow, preset.GetPower((int)FacilityType.Barrack));
        // If the records refuse, no signal is fired and the staff panel stays open with its
        // choice.
        if (!basement.SendDeployment(deployment.id, preset.staffs, odds.SuccessRate, odds.Loss)) return;
        SignalBus.Fire(new DispatchDeploymentSignal { dataDpl = deployment, dataPreset = preset });
        // Heard by ShowInfoDeployments, which slides back and shows the deployment as under way.
        SignalBus.Fire<UpdateDeploymentScrollListSignal>();
    }

    void ReceiveAllCompleteDeployment()
    {
        // Brings in those whose time has just run out, so that they are part of the report too.
        basement.CompleteFinishedDeployments();
        var finished = Records.FindAll(record => record.State == DeploymentState.COMPLETE);
        if (finished.Count > 0) screenManager.OpenScreen<DeploymentReportPresenter, ReportModel>(new ReportModel { Record = finished });
    }

    void ShowBuyMore() => screenManager.OpenScreen<BuyMoreWindowPresenter, BuyMoreWindowModel>(new BuyMoreWindowModel
    {
        adRequire = TurnAds,
        RequireResource = new ResourceRecord(ResourceType.Cash, 0, TurnCash, 0),
        callbackFunction = OnBuyMoreTurnSuccess,
    });

    /// <summary>
    /// Called by the purchase window after it has closed. The reload updates the number of turns
    /// and turns the confirm button back from buying to sending.
    /// </summary>
    void OnBuyMoreTurnSuccess()
    {
        basement.AddDeploymentCanDo(1);
        ShowInfoDeployments();
    }

    void GoToRescue() => screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = ResourceType.Staff });
}
