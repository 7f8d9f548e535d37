/*
 * Lets the player choose where the selected staff go, then carries it out. BindData shows the
 * source with its loss and the other places with their gain. Buttons do not set the choice
 * themselves but fire ChoosingFacilityToAssignSignal, which OnSelectFacility stores before
 * ShowChoice redraws. Confirm moves the people, or opens the dismissal question, whose completion
 * action closes this window. Closing fires ChangeStaffMngTabSignal for the source.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Moves the chosen people to another place, or lets them go.</summary>
[PopupInfo("ManualAssignStaff", isCloseWhenTapOutside: true)]
public sealed class ManualAssignStaffCWPresenter(SignalBus signalBus, BasementRecordManager basement, IScreenManager screenManager)
    : BasePopupPresenter<ManualAssignStaffCWView, ManualStaffToAssignModel>(signalBus)
{
    /// <summary>Stands for dismissal among the places: nobody can be moved there.</summary>
    const FacilityType Dismissal = FacilityType.MedicalBay;

    /// <summary>
    /// MedicalBay is absent, which leaves it free to mean dismissal. A source among these five
    /// leaves four targets, and View.Targets needs at least that many entries.
    /// </summary>
    static readonly FacilityType[] _places =
        [FacilityType.Barrack, FacilityType.TechLab, FacilityType.Factory, FacilityType.ServiceCenter, FacilityType.WaitingRoom];

    ManualStaffToAssignModel? _shown;
    FacilityType? _receiveFacility;

    List<StaffRecord> Staffs => Model!.staffs;

    /// <summary>
    /// False while nothing is chosen. A place with 8 of 10 has room for two people but not for
    /// three.
    /// </summary>
    bool HasRoom => _receiveFacility is { } place && basement.GetFacilityCapacity(place) >= basement.GetStaffQuantity(place) + Staffs.Count;

    public override void CloseView()
    {
        base.CloseView();
        SignalBus.Fire(new ChangeStaffMngTabSignal { type = Model!.facilityType });
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ConfirmAssignBtn.SetListener(Confirm);
        View.CloseBtn.OnClick.Add(CloseView);
        View.DismissBtn.OnClick.Add(DismissStaff);
    }

    protected override void BindData(ManualStaffToAssignModel model)
    {
        // The same window can be bound again, so earlier subscriptions are ended first; otherwise
        // one signal would be handled twice.
        Dispose();
        Listen<ChoosingFacilityToAssignSignal>(OnSelectFacility);
        // It is filled again when a question over it has closed; the choice still stands then.
        if (_shown != model) _receiveFacility = null;
        _shown = model;
        var source = model.facilityType;
        View.ShowFaces(model.staffs);
        // The level change is the level without these people minus the present one, such as 4 - 5
        // = -1. The negative count marks this place as the source.
        View.Source.Show(source, basement.GetLevelWhenRemoveStaffs(model.staffs, source) - basement.GetFacilityLevel(source), -model.staffs.Count);
        var targets = _places.Where(place => place != source).ToArray();
        for (int i = 0; i < targets.Length; i++)
        {
            int gain = basement.GetLevelWhenInsertStaffs(model.staffs, targets[i]) - basement.GetFacilityLevel(targets[i]);
            View.Targets[i].Show(targets[i], gain, model.staffs.Count);
        }
        ShowChoice();
    }

    void OnSelectFacility(ChoosingFacilityToAssignSignal signal)
    {
        _receiveFacility = signal.type;
        ShowChoice();
    }

    void ShowChoice()
    {
        foreach (var target in View.Targets) target.OnChoosing(_receiveFacility);
        View.DismissBtn.Chosen = _receiveFacility == Dismissal;
        View.ConfirmAssignBtn.SetBtnActive();
        // Without room the button gets another action, which tells whether the choice is missing
        // or the place is full.
        if (!HasRoom) View.ConfirmAssignBtn.SetBtnChangeFunction(NoticeNotAble);
        if (_receiveFacility == Dismissal) View.ConfirmAssignBtn.SetText(ScriptLocalization.dismiss);
        View.NameTMP.Text = _receiveFacility switch
        {
            null => "",
            Dismissal => ScriptLocalization.dismiss,
            { } place => basement.GetFacilityName(place),
        };
    }

    void DismissStaff() => SignalBus.Fire(new ChoosingFacilityToAssignSignal { type = Dismissal });

    void NoticeNotAble() => screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
    {
        title = _receiveFacility is null ? ScriptLocalization.notice_select_assign : ScriptLocalization.facility_full,
    });

    void Confirm()
    {
        // Checks the window, the choice and the room for itself and does not rely on the state of
        // the button.
        if (ScreenStatus != ScreenStatus.Opened || _receiveFacility is not { } place || !HasRoom) return;
        if (place == Dismissal)
        {
            screenManager.OpenScreen<DismissStaffCWPresenter, DissmissStaffCWModel>(new DissmissStaffCWModel { staffs = Staffs, completeAction = CloseView });
            return;
        }
        foreach (var staff in Staffs) basement.AddToFacility(place, staff);
        // Done once, after the last person has moved and before the closing signal lets listeners
        // read the levels.
        basement.CalculateAllFacilityLevel();
        CloseView();
    }
}

public sealed class ManualAssignStaffCWView : BaseView
{
    [Setting("Where they come from.")] public FacilityAssignStaffInfo Source { get; private set; }
    [Setting("Where they can go.")] FacilityAssignStaffInfo[] _targets = [];
    [Setting("Some of those who move.")] StaffPortrait[] _faces = [];
    [Setting("How many more there are.")] TextWidget _moreTMP;
    [Setting("What was chosen.")] public TextWidget NameTMP { get; private set; }
    [Setting] public Button DismissBtn { get; private set; }
    [Setting] public CustomButton ConfirmAssignBtn { get; private set; }
    [Setting] public Button CloseBtn { get; private set; }

    public IReadOnlyList<FacilityAssignStaffInfo> Targets => _targets;

    /// <summary>
    /// With 5 faces and 8 people, five are shown and the remaining 3 are written with a plus. Faces
    /// without a person are hidden.
    /// </summary>
    public void ShowFaces(IReadOnlyList<StaffRecord> staffs)
    {
        for (int i = 0; i < _faces.Length; i++)
        {
            _faces[i].Object.SetActive(i < staffs.Count);
            if (i < staffs.Count) _faces[i].Show(staffs[i]);
        }
        _moreTMP.Object.SetActive(staffs.Count > _faces.Length);
        _moreTMP.Write(staffs.Count - _faces.Length, "+");
    }
}
