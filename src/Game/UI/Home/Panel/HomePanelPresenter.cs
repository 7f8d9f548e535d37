/*
 * Runs the home panel: it binds buttons to screens, keeps dots and locks up to date, and feeds the
 * notice line with chapter offers. OnCreated fetches the view, then OnStarted binds, subscribes,
 * draws everything once and prepares the battle screens. Later changes arrive as signals or as
 * calls to the public methods, each redrawing just its own part. Most view members may be missing
 * from a layout, so they are reached through null checks. Locked features answer a tap with a
 * notice or toast instead of their screen.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Home;

/// <summary>The home tab: who the player is, the way into the next battle, and the ways to everything else.</summary>
public sealed partial class HomePanelPresenter : Component
{
    /// <summary>The season of the battle pass that the panel shows.</summary>
    const int CurrentPass = 0;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SpecialIAPHandler _specialIAPHandler;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly NetworkMessageManager _network;
    [Inject] readonly MailGifts _mailGifts;
    [Inject] readonly FriendTrade _friendTrade;
    [Inject] readonly AdsPackBlueprint _packBlueprint;
    [Inject] readonly LevelBlueprint _levels;
    [Inject] readonly ChapterBlueprint _chapters;
    [Inject] readonly PlayerBattlePassBlueprint _battlePasses;

    /// <summary>
    /// Passed to the pass screen at every opening; its season never changes here.
    /// </summary>
    readonly BattlePassModel _battlePassModel = new() { battlePassID = CurrentPass };
    HomePanelView _view;

    public void UpdateBattlePassIcon()
    {
        // Lit only if the player can access the pass, and then for a completed mission or a reward
        // to claim.
        _view.NotifyBattlePass?.Object.SetActive(
            _userRecordManager.CanAccessBattlePass(CurrentPass)
                && (_userRecordManager.IsAnyMissionBPCompleted(CurrentPass) || _userRecordManager.IsAnyRewardCanClaim(CurrentPass)));
        if (_view.BattlePassLevel is not { } bar) return;
        int level = _userRecordManager.GetCurrentLevelBattlePass(CurrentPass), gap = _battlePasses.GetGapExpAtLevelToNext(CurrentPass, level);
        // The record counts experience from the very start, so the total of the earlier levels is
        // taken off. With 350 gathered, 300 needed for this level and a gap of 200 to the next,
        // the bar stands at 50 / 200 = 0.25.
        int gathered = _userRecordManager.GetCurrentExpBattlePass(CurrentPass) - _battlePasses.GetTotalExpUntilLevel(CurrentPass, level);
        // A gap of 0 means nothing is left to gather: the bar is full, and the division is
        // avoided. The cast keeps the fraction that whole numbers would lose.
        bar.Value = gap > 0 ? (float)gathered / gap : 1;
        // Levels count from 0 in the record and from 1 on the panel.
        _view.BattlePassNumber?.Write(level + 1);
    }

    public void OnCheckMonthlyLogin() => _view.NotifyMonthlyLogin?.Object.SetActive(_userRecordManager.CanCheckMonthlyLogin());

    /// <summary>
    /// Lit while today's views are below the daily limit: with a limit of 5, the fifth view puts it
    /// out.
    /// </summary>
    public void OnClaimedRewardAds() =>
        _view.NotifyClaimableRewardAds?.Object.SetActive(_userRecordManager.GetViewedTodayAdsPack() < _packBlueprint.GetMaxViewPerDay());

    /// <summary>The server told of a friend request.</summary>
    public void ForceActiveFriendNotify() => ShowFriendDot(true);

    /// <summary>The player has looked into the mailbox.</summary>
    public void OnCheckMailBoxNotify() => ShowMailDots(_network.NeedMailNotify());

    /// <summary>The server told of new mail.</summary>
    public void ForceActiveMailNotify() => ShowMailDots(true);

    /// <summary>
    /// Every other method reads _view, so it is fetched here, before OnStarted and before a signal
    /// can arrive.
    /// </summary>
    protected override void OnCreated() => _view = Get<HomePanelView>()!;

    protected override void OnStarted()
    {
        BindButtons();
        Listen();
        Show();
        PrepareBattle();
    }

    /// <summary>The way into the next battle is what nearly everybody takes first.</summary>
    void PrepareBattle() => ScreenPreparation.InTurn(LifeToken,
        _screenManager.PrepareScreen<SelectLevelPresenter>, _screenManager.PrepareScreen<UILevelInfoPresenter>).Forget(this);

    /// <summary>
    /// Several signals share a handler, so each handler redraws from the records and takes nothing
    /// from the signal, except OnChangeTab, which needs to know the tab.
    /// </summary>
    void Listen()
    {
        _signalBus.Subscribe<RefreshPackage>(OnRefreshPack);
        _signalBus.Subscribe<DayChangedSignal>(UpdatePacks);
        _signalBus.Subscribe<ChangeLanguageSignal>(OnChangeLanguage);
        _signalBus.Subscribe<ClaimedRewardAdsSignal>(OnClaimedRewardAds);
        _signalBus.Subscribe<ChangePlayerNameSignal>(OnChangePlayerName);
        _signalBus.Subscribe<RefreshAccLevelSignal>(OnRefreshAccLevelSignal);
        _signalBus.Subscribe<CompleteTaskSignal>(UpdateBattlePassIcon);
        _signalBus.Subscribe<NewTasksSignal>(UpdateBattlePassIcon);
        _signalBus.Subscribe<CheckAttendanceSignal>(OnCheckMonthlyLogin);
        _signalBus.Subscribe<VipPointUpdateSignal>(UpdateVipInfo);
        _signalBus.Subscribe<ChangeTabSignal>(OnChangeTab);
    }

    /// <summary>What the player has done on another tab may have been a mission.</summary>
    void OnChangeTab(ChangeTabSignal signal)
    {
        // Other tabs are ignored, because the pass is redrawn when the player comes back to this
        // one.
        if (signal.targetTab == NavigateBtnEnum.Home) UpdateBattlePassIcon();
    }

    /// <summary>
    /// UpdatePacks also makes the notice line ready, which later package signals count on.
    /// </summary>
    void Show()
    {
        ShowPlayer();
        ShowSocialDots();
        ShowChapter();
        UpdatePacks();
        UpdateBattlePassIcon();
    }

    void BindButtons()
    {
        Bind(_view.BtnPlay, OnClick_PlayBtn);
        Bind<UIPopupSettingPresenter>(_view.BtnSetting);
        Bind<LeaderboardPresenter>(_view.BtnRanking);
        Bind<CheckMonthlyRewardPresenter>(_view.MonthlyLoginBtn);
        Bind<PopupRewardWithAdsPresenter>(_view.RewardAdsBtn);
        Bind<PopupDailyAdsPackPresenter>(_view.DailyAdsBtn);
        Bind<PlayerTaskPresenter>(_view.TaskBtn);
        Bind<PlayerAchievementPresenter>(_view.AchievementBtn);
        Bind<PopUpMailBoxPresenter>(_view.MailBoxBtn);
        Bind<PopupVipPresenter>(_view.PlayerInfo.OpenVipBtn);
        // The chat model is made anew at each tap, unlike the one for the battle pass.
        Bind(_view.ChatBtn, () => OpenAmongFriends<ChatPresenter, ChatInfoModel>(new ChatInfoModel()));
        Bind(_view.FriendBtn, OnClick_FriendBtn);
        Bind(_view.GachaBtn, OnClick_GachaBtn);
        Bind(_view.AttendanceBtn, OnClick_AttendanceBtn);
        Bind(_view.TechLabBtn, OnClick_TechLabBtn);
        Bind(_view.BattlePassBtn, OnClick_BattlePassBtn);
        Bind(_view.PlayerInfo.PlayerInfoBtn, OnClick_OpenPlayerInfoEditor);
        Bind(_view.PlayerInfo.AvatarBtn, OnClick_OpenPlayerInfoEditor);
        Bind(_view.PlayerInfo.AccLevelBtn, OnClick_OpenPlayerAccLevel);
    }

    void OnClick_PlayBtn()
    {
        // Tells the listeners of tab changes that no tab is in front, before the level screen
        // opens.
        _signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.None });
        var button = _view.BtnPlay.Transform;
        // A second tap within the half second would otherwise punch from a scale that is already
        // off, and the button could end up the wrong size.
        button.KillTweens();
        button.LocalScale = Vector3.One;
        button.PunchScale(new Vector3(0.1f), 0.5f, vibrato: 2).On(Clock.Real).WithEase(Ease.Linear);
        _screenManager.OpenScreen<SelectLevelPresenter>();
    }

    void OnClick_FriendBtn()
    {
        // The tap counts as having looked; the next friend news from the server lights the dot
        // again.
        _view.NotifyFriend?.Object.Hide();
        OpenAmongFriends<PopUpFriendPresenter, object?>(null);
    }

    void OnClick_GachaBtn()
    {
        if (!_userRecordManager.IsOpen(Feature.Gacha))
        {
            Notice(ScriptLocalization.locked_gacha);
            return;
        }
        // The first visit completes this lesson, and the signal goes out only while it isn't
        // recorded as done.
        if (!_userRecordManager.GetTutorialState((int)TutorialIndex.FirstTouchGacha))
            _signalBus.Fire(new TutorialCompleteSignal { tutorialIndex = TutorialIndex.FirstTouchGacha });
        _screenManager.OpenScreen<GachaPanelPresenter>();
    }

    void OnClick_AttendanceBtn()
    {
        // As long as the attendance package can be bought, the button leads to its offer;
        // otherwise it leads to the daily check-in.
        if (_specialIAPHandler.IsAttendancePackAvailableForSale())
            _screenManager.OpenScreen<PackageAttendancePresenter, BasePackageModel>(new BasePackageModel());
        else _screenManager.OpenScreen<CheckAttendancePresenter>();
    }

    void OnClick_TechLabBtn()
    {
        if (!_userRecordManager.IsOpen(Feature.Base))
        {
            Notice(BaseLock.Tell(ScriptLocalization.playmore, _basementRecordManager));
            return;
        }
        // The base explains first how it grows.
        if (!_userRecordManager.GetTutorialState((int)TutorialIndex.ExpandFacility) && !_basementRecordManager.CanAnyFacilityExpand())
            _signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Base });
        // Opens in both cases; for a player still in that lesson with nothing to expand, the base
        // tab has been chosen behind it first.
        _screenManager.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel());
    }

    void OnClick_BattlePassBtn()
    {
        // Without access the record supplies the reason, which is shown as a notice.
        if (_userRecordManager.CanAccessBattlePass(CurrentPass)) _screenManager.OpenScreen<BattlePassPresenter, BattlePassModel>(_battlePassModel);
        else Notice(_userRecordManager.GetNoticeNotAccessBattlePass(CurrentPass));
    }

    void OnRefreshPack()
    {
        // Emptied first, since ShowNotices only appends and each package signal would otherwise
        // double the entries.
        _view.ScrollManager.Refresh();
        ShowNotices();
        ShowAttendanceDot();
        ShowDailyAds();
    }

    void ShowAttendanceDot()
    {
        _view.NotifyAttendance?.Object.SetActive(_specialIAPHandler.IsAttendanceRewardEnable());
        // Locked only when both hold: levels are still to be won and the package is for sale. With
        // 0 levels left the lock goes and the button works again.
        bool isLocked = _specialIAPHandler.GetLevelsToWin(OfferKind.AttendancePack) > 0 && _specialIAPHandler.IsAttendancePackAvailableForSale();
        _view.AttendanceLock?.Object.SetActive(isLocked);
        _view.AttendanceBtn?.IsOff = isLocked;
    }

    /// <summary>For texts that are put together here.</summary>
    void OnChangeLanguage()
    {
        // The chapter line and the notice titles are already formatted strings, so they have to be
        // built again in the new language.
        ShowChapter();
        OnRefreshPack();
    }

    /// <summary>Only the server knows of friends and mail. What it has given without an answer comes with the news of them.</summary>
    void ShowSocialDots()
    {
        ShowFriendDot(_network.Connected && _network.NeedFriendNotify());
        // Mail is fetched only when none is cached; the dots set below show what is known until
        // OnMailRefreshed corrects them.
        if (_network.CachedNwMailBoxData is null && _network.Connected) _mailGifts.Refresh(OnMailRefreshed);
        if (_friendTrade.IsOpen && _network.Connected) _friendTrade.Refresh();
        ShowMailDots(_network.NeedMailNotify());
    }

    /// <summary>The level that comes next, and where it lies.</summary>
    void ShowChapter()
    {
        if (_view.TxtChapter is not { } text) return;
        // Stays on the last level once all are reached: with 40 levels, a reached level of 40
        // becomes 39. The table must hold at least one level, because Clamp throws when its
        // maximum is below its minimum.
        int next = Math.Clamp(_userRecordManager.GetMaxReachedLevel(), 0, _levels.Count - 1);
        // Whole division finds the chapter: with 10 levels in each, index 12 lies in chapter index
        // 1 and is shown as level 13.
        text.Text = $"{_chapters.GetChapterName(next / ChapterBlueprint.LevelsInChapter)}  ·  {World.Texts.Format("road_level_x", next + 1)}";
    }

    void UpdatePacks()
    {
        // The parent is switched, so whatever surrounds the button disappears with it.
        _view.RewardAdsBtn?.Transform.Parent!.Object.SetActive(!_userRecordManager.IsCompleteAdsPack());
        ShowDailyAds();
        ShowAttendanceDot();
        OnClaimedRewardAds();
        OnCheckMonthlyLogin();
        // Init empties the line and lets it scroll. It has to precede ShowNotices, whose
        // StartScrolling does nothing before the first Init, and it keeps a day change from adding
        // the offers twice.
        _view.ScrollManager.Init();
        ShowNotices();
    }

    void ShowDailyAds() => _view.DailyAdsBtn?.Transform.Parent!.Object.SetActive(
        _userRecordManager.IsCompleteDailyAdsPack() || _userRecordManager.GetViewedTodayDailyAdsPack() < _packBlueprint.GetDailyAdsRecord().MaxViewPerDay);

    /// <summary>Offers for chapters that were won.</summary>
    void ShowNotices()
    {
        var packs = _userRecordManager.GetAllAvailableDynamicPackWithID(PackageOffers.ChapterCompletion);
        // Without offers the whole line is hidden, and StartScrolling below returns at once
        // because nothing was added.
        _view.ScrollManager.Object.SetActive(packs.Count > 0);
        foreach (var pack in packs)
        {
            // Each entry captures its own zone for the tap. Zones count from 0, so SubID 0 is
            // announced as chapter 1.
            int zone = pack.SubID;
            _view.ScrollManager.AddScrollingData(new UIScrollData { TitleTerm = World.Texts.Format("chapter_reward_x", zone + 1) },
                () => _screenManager.OpenScreen<PackageChapterCompletionPresenter, ChapterCompletionModel>(new ChapterCompletionModel { chapter = zone }));
        }
        _view.ScrollManager.StartScrolling();
    }

    void OnMailRefreshed(bool isRefreshed)
    {
        // The answer may come after the panel is gone. A failed refresh puts the dots out.
        if (this.IsAlive()) ShowMailDots(isRefreshed && _network.NeedMailNotify());
    }

    /// <summary>Nobody is called to a place that is closed.</summary>
    void ShowFriendDot(bool isNew) => _view.NotifyFriend?.Object.SetActive(isNew && _userRecordManager.IsOpen(Feature.Friends));

    void ShowMailDots(bool isNew)
    {
        // A layout can carry several mail dots; they always change together.
        foreach (var dot in _view.NotifyMailBoxes) dot.Object.SetActive(isNew);
    }

    void OpenAmongFriends<TPresenter, TModel>(TModel model) where TPresenter : class, IScreenPresenter
    {
        // Chat and friends share this lock; a closed one answers with a toast, and the model isn't
        // used.
        if (_userRecordManager.IsOpen(Feature.Friends)) _screenManager.OpenScreen<TPresenter, TModel>(model);
        else _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = ScriptLocalization.locked_friends });
    }

    void Notice(string content) =>
        _screenManager.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel { title = ScriptLocalization.notice, content = content });

    void Bind<TPresenter>(Button? button) where TPresenter : class, IScreenPresenter => Bind(button, () => _screenManager.OpenScreen<TPresenter>());

    /// <summary>
    /// A button that the layout lacks is skipped, so callers can pass optional ones unchecked.
    /// </summary>
    static void Bind(Button? button, Action act) => button?.OnClick.Add(act);
}
