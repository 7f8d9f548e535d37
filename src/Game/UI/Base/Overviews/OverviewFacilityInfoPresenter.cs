/*
 * Fills and drives the overview screen of one building, which its view names by Type. BindData
 * sets the fixed texts and the model, then Refresh shows what changes: staff, capacity, the price
 * of the next rank and work under way. Refresh also keeps the price in _requiredResources, which
 * Expand later pays, so it has to run before the button is used. Expand checks again, pays, closes
 * the screen, records the start time and announces the work. Derived presenters extend Refresh or
 * CloseView and call the base first.
 */
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Base;

/// <summary>A building: what it is, who works there, and its next rank, which the player can have built here.</summary>
public abstract class OverviewFacilityInfoPresenter<TView>(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, IScreenManager screenManager, Till till)
    : BaseScreenPresenter<TView>(signalBus), IRehearsing where TView : OverviewFacilityInfoView
{
    const string Where = "expand_base";

    /// <summary>The page of the factory on which the rank limit can be raised.</summary>
    const int RankLimitPage = 1;

    /// <summary>
    /// The price of the next rank as last listed by LoadRequirements; Expand pays exactly this.
    /// </summary>
    ResourceRecord[] _requiredResources = [];

    protected BasementRecordManager Basement => basement;

    protected FacilityType Type => View.Type;

    /// <summary>
    /// The lesson points at the whole box around the text, so the text's parent must be a UIRect.
    /// </summary>
    public UIRect Tutorial_GetCapacityText => (UIRect)View.QuantityTMP.Rect.Parent!;

    public UIRect Tutorial_GetExpansionArea => View.ExpansionArea;

    public Button Tutorial_GetExpandButton => View.ExpandBtn.Button;

    public override void BindData()
    {
        View.NameTMP.Text = basement.GetFacilityName(Type);
        View.DescriptionTMP.Text = LocalizationManager.GetTranslation(basement.GetFacilityDescription(Type));
        // The model is that of the present rank, even while the next one is being built.
        View.FacilityViewer.EnableView(basement.GetRankModel3D(Type, basement.GetRankFacility(Type)), basement.IsExpanding(Type));
        Refresh();
    }

    public void Rehearse() => BindData();

    public override void CloseView()
    {
        // Back button, tab change, countdown and Expand all end here, so a second call must not
        // fire the signal again.
        if (ScreenStatus == ScreenStatus.Closed) return;
        base.CloseView();
        SignalBus.Fire(new ChangeStateBasementArea { isHide = false });
    }

    protected override void OnViewReady()
    {
        // Handlers are added once here, not in BindData, which Rehearse can run again and so would
        // double them.
        base.OnViewReady();
        // Also while another screen lies above.
        View.Listen<ChangeTabSignal>(CloseView);
        View.BackBtn.OnClick.Add(CloseView);
        View.ExpandBtn.SetListener(Expand);
        View.StaffMngBtn.OnClick.Add(() => screenManager.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel { Type = Type }));
    }

    /// <summary>
    /// Reads everything anew from the records, so it can be called repeatedly; overrides add their
    /// own rows after it.
    /// </summary>
    protected virtual void Refresh()
    {
        int rank = basement.GetRankFacility(Type), last = basement.GetMaxRankFacility(Type);
        View.LevelTMP.Text = View.World.Texts.Format("level_x", basement.GetFacilityLevel(Type));
        View.RankTMP.Text = View.World.Texts.Format("rank_x", rank);
        View.QuantityTMP.Text = $"{basement.GetStaffQuantity(Type)}/{basement.GetFacilityCapacity(Type)}";
        View.Seats.Show(basement.GetStaffInFacility(Type), basement.GetFacilityCapacity(Type));
        ShowCapacity(rank, last);
        foreach (var part in View.NextRank) part.Object.SetActive(rank < last);
        View.MaxRankNoticeTMP.Object.SetActive(rank >= last);
        View.RequireResourceScroll.Object.SetActive(rank < last);
        // At the highest rank there is no next price to ask for, and the list is hidden.
        if (rank < last) LoadRequirements(rank + 1);
        ShowExpandButton(rank < last && !basement.IsExpanding(Type));
        ShowExpansion(rank);
    }

    /// <summary>What supplements add stays the same at every rank.</summary>
    void ShowCapacity(int rank, int last)
    {
        // Supplements are what the capacity has beyond its rank's own. With 8 now and 6 from the
        // rank, 2 are added; if the next rank gives 9 and the last 12, the gauge gets 8, 11 and
        // 14.
        int now = basement.GetFacilityCapacity(Type), added = now - basement.GetFacilityCapacity(Type, rank);
        View.Capacity.Show(now, basement.GetFacilityCapacity(Type, rank + 1) + added, basement.GetFacilityCapacity(Type, last) + added);
    }

    void LoadRequirements(int rank)
    {
        _requiredResources = basement.GetUpRankResourceRecords(Type, rank);
        View.TimeTMP.Text = TimeFiller.TextOf(basement.GetTimeExpandReq(Type, rank));
        // False sorts before true, so what is still missing comes first; equal rows keep the order
        // of the price.
        View.RequireResourceScroll.LoadData([.. player.GetRequireResourceItems(_requiredResources).OrderBy(row => row.IsMet)]);
    }

    /// <param name="isOffered">There is a next rank, and nobody works on it yet.</param>
    void ShowExpandButton(bool isOffered)
    {
        bool isPossible = basement.CanFacilityRankUpgrade(Type, out string message, out _);
        // A blocked button stays tappable, but then opens the notice instead of buying. Both
        // branches are needed, since an earlier Refresh may have set the other one.
        if (isPossible) View.ExpandBtn.SetBtnActive();
        else View.ExpandBtn.SetBtnChangeFunction(OpenNotice);
        View.ExpandBtn.Object.SetActive(isOffered);
        View.MissingTMP.Object.SetActive(isOffered && !isPossible);
        View.MissingTMP.Text = message;
    }

    void ShowExpansion(int rank)
    {
        long start = basement.GetStartTimeUpRankFacility(Type);
        // A start time of -1 means that no work is under way; the notice and the list of needs
        // take turns on it.
        bool isIdle = start == -1;
        View.ExpandingNotice.Object.SetActive(!isIdle);
        View.ContainerRequireList.Object.SetActive(isIdle);
        if (isIdle) return;
        // The rank is still the old one during the work, so the duration is that of the rank after
        // it.
        long total = basement.GetTimeExpandReq(Type, rank + 1);
        // The work may end just as the screen opens, and what is not open yet cannot close. A lesson closes it by itself.
        View.ExpandTimeFiller.Setup(total, () => View.Later(Wait.NextFrame, () =>
        {
            if (!CanvasTutorials.IsBusy) CloseView();
        }));
        // Takes the moment of the end, not what is left: started at 1000 with 600 to go, it ends
        // at 1600.
        View.ExpandTimeFiller.StartCountDown(start + total);
    }

    /// <summary>The building itself counts down and ends the work.</summary>
    void Expand()
    {
        if (basement.IsExpanding(Type)) return;
        // Asked again at the tap, as resources or levels may have changed since the button was
        // drawn.
        if (!basement.CanFacilityRankUpgrade(Type, out string message, out _))
        {
            ToastManager.Warn(message);
            return;
        }
        // Nothing is started unless the purchase succeeds; all checks come before it, so that a
        // refusal costs nothing.
        if (!till.Buy(_requiredResources, Where)) return;
        AudioManager.Play2DSfx("ui_equip_upgrade");
        // Closing comes first, so listeners hear that the base area is back before they hear that
        // the work starts.
        CloseView();
        basement.SetStartTimeUpRankFacility(Type, TimeUtils.GetCurrentTimestampInSeconds());
        SignalBus.Fire(new StartUpRankFacilitySignal { type = Type });
    }

    /// <summary>Says what is missing, and where the rank limit is raised.</summary>
    void OpenNotice()
    {
        // Asks anew, because the notice needs the state that ShowExpandButton throws away.
        basement.CanFacilityRankUpgrade(Type, out string message, out var state);
        // Only a rank limit gives the player a choice, to go to the factory; for other reasons the
        // window has just the message and no buttons.
        bool isLimit = state == ResourceRequireState.NEED_UNLOCK_NODE;
        screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
        {
            title = message,
            hideButtons = !isLimit,
            callback = isYes =>
            {
                if (isYes && isLimit) OpenRankLimit();
            },
        });
    }

    void OpenRankLimit() => screenManager.OpenScreen<FactoryPresenter, FactoryOpenModel>(
        new FactoryOpenModel { page = RankLimitPage, typeMoveTo = SupplementItemType.FacilityRankCapIncrease, isMoveToType = true });
}
