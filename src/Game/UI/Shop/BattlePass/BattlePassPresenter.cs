/*
 * Drives the battle pass popup, which shows either the track of rewards or the missions. BindData
 * fills what hangs on the season, while FirstLook builds both lists and scrolls to the player's
 * level. The purchase popups and the reward slots answer with signals, on which the player's
 * record is read again and the affected parts are redrawn. _level holds the level for which the
 * rows were built, so comparing it with the record tells whether they must be rebuilt or only
 * refreshed. Handlers that need lists or records to have settled go through WhileOpen.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>The season of the battle pass: a track of levels with two rewards each, and the missions that lead along it.</summary>
[PopupInfo("BattlePass", isCloseWhenTapOutside: true)]
public sealed partial class BattlePassPresenter(
    SignalBus signalBus, PlayerBattlePassBlueprint passes, UserRecordManager player, PassSeason season, IScreenManager screenManager)
    : BasePopupPresenter<BattlePassView, BattlePassModel>(signalBus)
{
    const int RewardsTab = 0, MissionsTab = 1;

    BattlePassModel _model = new();

    /// <summary>Up to which the track was built.</summary>
    int _level;

    int Pass => _model.battlePassID;

    public override void FirstLook()
    {
        View.TabGroup.TurnToggleOn(RewardsTab);
        LoadRewardList();
        LoadMissionList();
        // Comes last, because it scrolls the rows that LoadRewardList has built, and does so only
        // while the rewards container is active.
        GoToCurrentLevel();
    }

    public override void CloseView()
    {
        base.CloseView();
        // Home looks at its red dots again.
        SignalBus.Fire<CompleteTaskSignal>();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.InfoBtn.OnClick.Add(() => screenManager.OpenScreen<InfoRewardBattlePassPresenter, BattlePassModel>(_model));
        View.GoBackCurrentBtn.OnClick.Add(GoToCurrentLevel);
        View.GotoNextBtn.OnClick.Add(GoToMilestone);
        View.PurchaseBtn.SetListener(OpenPurchasePopup);
        View.ClaimallBtn.SetListener(ClaimAllCompleteMission);
        View.TabGroup.ToggleTurnOn = OnChangeTab;
        // A row fires this both when it goes on and when it goes off, so the last shown row is
        // read a frame later.
        View.Listen<ScrolledToNewRewardBattlePassSignal>(() => WhileOpen(UpdateMilestone));
        View.Listen<ScrollToCurrentLevelBattlePassSignal>(OnLevelChanged);
        View.Listen<ClaimBattlePassReward>(UpdateRewardNotify);
        View.Listen<ClaimBattlePassMission>(UpdateMissionList);
        // The record begins its new day on the same signal.
        View.Listen<DayChangedSignal>(() => WhileOpen(OnDayChanged));
        View.Listen<NewTasksSignal>(() => WhileOpen(LoadMissionList));
    }

    protected override void BindData(BattlePassModel model)
    {
        _model = model;
        View.Prize.SetData(Pass);
        View.ExpBar.SetData(Pass);
        // When the season ends with the popup open, the callback redraws the missions.
        season.CountDown(Pass, View.TimeLeftCountDown, UpdateMissionList);
        ShowPurchase();
        UpdateRewardNotify();
    }

    void LoadRewardList()
    {
        // Levels count from 0 here and from 1 on screen: a player at level 4 reads 5, and the row
        // of level 5 is marked as next. At the highest level no row is marked. Rows start at level
        // 0 without gaps, so a row's index equals its level.
        _level = player.GetCurrentLevelBattlePass(Pass);
        View.OwnLevel.Write(_level + 1);
        var rows = new List<Data>();
        for (int level = 0; level <= passes.GetMaxLevelBattlePass(Pass); level++)
            rows.Add(new BPComboRewardData { battlePassID = Pass, level = level, isNext = level == _level + 1 });
        View.ListRewardView.LoadData(rows);
    }

    /// <summary>After a purchase, and when missions have brought the player on.</summary>
    void OnLevelChanged()
    {
        ShowPurchase();
        UpdateRewardNotify();
        // A new level moves the isNext mark, and the marked row is longer, so the rows must be
        // built anew. If only the pass was bought, the sizes stay and a refresh of the visible
        // rows is enough.
        if (player.GetCurrentLevelBattlePass(Pass) != _level) LoadRewardList();
        else View.ListRewardView.RefreshActiveCellView();
        GoToCurrentLevel();
    }

    /// <summary>Perhaps also the season.</summary>
    void OnDayChanged()
    {
        BindData(_model);
        OnLevelChanged();
        LoadMissionList();
    }

    void GoToCurrentLevel()
    {
        if (View.RewardContainer.Object.IsActive) View.ListRewardView.ScrollToItem(player.GetCurrentLevelBattlePass(Pass) - 1, UpdateMilestone);
    }

    void GoToMilestone() => View.ListRewardView.ScrollToItem(View.Milestones.Level - 1, UpdateMilestone);

    void UpdateMilestone()
    {
        if (View.RewardContainer.Object.IsActive) View.Milestones.Follow(Pass, View.ListRewardView.LastShown);
    }

    void UpdateRewardNotify() => View.RewardCanClaimNotify.Object.SetActive(player.IsAnyRewardCanClaim(Pass));

    void OnChangeTab(int toTab)
    {
        View.RewardContainer.Object.SetActive(toTab == RewardsTab);
        View.MissionContainer.Object.SetActive(toTab == MissionsTab);
        // The containers are switched first, since GoToCurrentLevel and UpdateMilestone do nothing
        // while the rewards container is off. A level gained on the missions tab reaches the track
        // here, on the way back.
        if (toTab == MissionsTab) UpdateMissionList();
        else if (player.GetCurrentLevelBattlePass(Pass) != _level) OnLevelChanged();
    }

    /// <summary>First the pass itself, then levels, until there are no more.</summary>
    void ShowPurchase()
    {
        if (!player.IsUpgradeBattlePass(Pass)) View.PurchaseBtn.SetBtnActive();
        else if (player.IsMaxLevelPB(Pass)) View.PurchaseBtn.SetBtnDeActive();
        else View.PurchaseBtn.SetBtnChangeFunction(OpenPurchaseLevel, ScriptLocalization.purchase_level);
    }

    void OpenPurchasePopup() => screenManager.OpenScreen<PurchaseBattlePassPresenter, BattlePassModel>(_model);

    void OpenPurchaseLevel() => screenManager.OpenScreen<PurchaseLevelPresenter, BattlePassModel>(_model);

    /// <summary>One frame later, when lists and records have followed.</summary>
    void WhileOpen(Action act)
    {
        if (View.IsOn) View.Later(Wait.NextFrame, act);
    }
}
