using System.Globalization;
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Battle;

/// <summary>Closes a campaign battle: shows its outcome, which is paid by now, and leads on.</summary>
[ScreenInfo("ResultOuttro")]
public sealed class ScreenResultOuttroPresenter(
    SignalBus signalBus, SceneDirector sceneDirector, IScreenManager screenManager, GameClientTracker tracker,
    UserRecordManager record, QuestBlueprint questBlueprint, QuestTracker questTracker, StaticConfigsBlueprint staticConfigs, PlayerItemReceiver receiver,
    GameSettings gameSettings, GameDataManager gameDataManager, ResourceIconSO icons, Till till, CampaignPayout payout)
    : BaseScreenPresenter<ResultOuttroView>(signalBus), IBattleResult
{
    const string Where = "level_result";

    const int LastLevel = LevelBlueprint.LastLevel;

    /// <summary>Seconds until the player hears of a new rank.</summary>
    const float PromotionDelay = 3;

    readonly ChapterOffer _offer = payout.Offer;
    bool _isWon, _isShown, _hasBonus;

    int Level => tracker.CurrentLevel;

    /// <summary>The level has given some, and no vehicle has been tuned yet.</summary>
    bool HasKitsForFirstTuning =>
        Array.Exists(gameDataManager.GetLevelRewards(Level, Difficulty), reward => reward.Type == ResourceType.TuningKit && record.IsEnoughResource([reward]))
        && record.GetVehicles().TrueForAll(static vehicle => vehicle.ListNode.Count == 0);

    LevelDifficulty Difficulty => tracker.CurrentLevelDifficulty;

    public Transform Tutorial_GetViewTransform => View.Transform;

    public UIRect Tutorial_HighlightAndGetButtonHomePos() => Raise(View.HomeBtn.Rect);

    public UIRect Tutorial_HighlightAndGetButtonMapPos() => Raise(View.MapBtn.Rect);

    /// <summary>Shows one more reward, which the player receives now, above the dark.</summary>
    public void Tutorial_AddSpecialItem(ResourceRecord reward)
    {
        var item = View.QuestRewards.Add();
        item.Init_Result(claimState: true, icons.GetResourceIcon(reward), reward, specialReward: true);
        item.FirstShowVisual();
        Raise((UIRect)item.Transform);
    }

    public override void BindData()
    {
        // Who comes back from the end of the campaign has been paid.
        if (_isShown) return;
        _isShown = true;
        _isWon = LevelManager.Instance.State == LevelState.Victory;
        GameBooster.SetNormal();
        View.ShowOutcome(_isWon, staticConfigs.GetEnergyPerPlay());
        View.TmpLevel.Text = LevelTitles.Of(Level, Difficulty);
        payout.Settle();
        if (_isWon) View.ShowStars(record.GetAllStarsAtLevel(Level), isLastNew: !payout.WasWon);
        int quest = staticConfigs.GetQuestsFromMode(Difficulty)[0];
        View.ShowObjective(questBlueprint.GetStringQuest(quest), questTracker.IsQuestComplete(quest), isEndReached: _isWon);
        ShowQuestResult();
        ShowPlayReward();
        SignalBus.Subscribe<PlayerReceiveCoinSignal>(ShowLateCoins);
        View.Advice.SetActive(!_isWon && record.CanUpgradeSquad());
        View.KitAdvice.SetActive(_isWon && HasKitsForFirstTuning);
        View.StartRoutine(AnnouncePromotion());
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.HomeBtn.OnClick.Add(OnClickHome);
        View.MapBtn.OnClick.Add(OnClickMap);
        View.NextBtn.OnClick.Add(() =>
        {
            if (_isWon) OnClickNext().Forget(this);
            else OnClickReplay();
        });
        View.ReceiveBonusBtn.OnClick.Add(OnClickReceiveBonus);
        foreach (var button in View.GarageBtns) button.OnClick.Add(OnClickGarage);
    }

    static UIRect Raise(UIRect part)
    {
        part.Order = TutorialStep.HighlightOrder;
        return part;
    }

    void ShowQuestResult()
    {
        var rewards = gameDataManager.GetLevelRewards(Level, Difficulty);
        // Under a defeat a check would look like something won.
        bool isOld = _isWon && payout.WasWon;
        View.WonBefore.SetActive(isOld && rewards.Length > 0);
        View.QuestRewards.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
        {
            var (reward, item) = (rewards[i], View.QuestRewards[i]);
            item.SetListener(null);
            item.Init_Result(isOld || payout.IsGranted, icons.GetResourceIcon(reward), reward, RewardItem.IsSpecial(reward));
            if (isOld) item.Init_ResultMarkAlreadyClaim();
            else if (payout.IsGranted && reward is { Type: ResourceType.Staff, ItemID: < 0 }) item.SetListener(ShowRecruits);
        }
    }

    /// <summary>New people for the base. A tap on them shows who has come.</summary>
    void ShowRecruits()
    {
        if (payout.Recruits.Count == 0) ToastManager.Say(ScriptLocalization.staff_left);
        else
            screenManager.OpenScreen<PopupStaffReceiveCWPresenter, StaffNoticeModel>(
                new StaffNoticeModel { staffs = payout.Recruits, goHome = FollowNotice });
    }

    void ShowPlayReward()
    {
        int coins = receiver.TotalCoin;
        int from = DrellixConfig.RemoteConfig.ShowAdsXUntilLevel;
        View.ReceiveBonusBtn.Object.SetActive(coins > 0 && (from < 0 || Level >= from));
        View.ChangeBonusBtnState(true);
        View.ShowBonus(2 * coins);
        View.Coins.Write(coins);
    }

    void ShowLateCoins()
    {
        if (!_hasBonus) ShowPlayReward();
    }

    /// <summary>At home the new rank is celebrated.</summary>
    IEnumerator<Wait> AnnouncePromotion()
    {
        yield return Wait.RealSeconds(PromotionDelay);
        // Who follows the notice home would lose what an ad has promised.
        yield return Wait.Until(() => !screenManager.PresenterIsShowing<AdPanelPresenter>());
        if (CanvasTutorials.IsBusy || !RankUpNotify.IsNews(record, tracker)) yield break;
        screenManager.OpenScreen<RankUpNotifyPresenter, RankUpNotify>(RankUpNotify.Of(record.GetPlayerLevel(), FollowNotice));
    }

    /// <summary>A notice has the player's attention, so that home only brings the offer.</summary>
    void FollowNotice()
    {
        if (_offer.Exists) _offer.ShowAtHome();
        GoHome();
    }

    void OnClickReceiveBonus()
    {
        if (_hasBonus) ToastManager.Say(ScriptLocalization.already_claimed);
        else if (!AdsManager.Instance.IsAdReady) ToastManager.Warn(ScriptLocalization.no_ads_available);
        else AdsManager.Instance.ShowRewardedAd(ReceiveBonus, null, Level, Difficulty, "level_ad_bonus");
    }

    void ReceiveBonus()
    {
        if (_hasBonus) return;
        _hasBonus = true;
        record.AddCoin(2 * receiver.TotalCoin, Where, "ad_bonus");
        View.ChangeBonusBtnState(false);
        AudioManager.Play2DSfx("ui_claim_coin");
        ToastManager.Say(string.Format(CultureInfo.InvariantCulture, ScriptLocalization.claim_bonus_x, $"{3 * receiver.TotalCoin}<sprite=1>"));
    }

    void OnClickHome()
    {
        if (_offer.Exists) _offer.ShowAtHome();
        else AskForRating(null);
        GoHome();
    }

    void OnClickGarage()
    {
        if (_offer.Exists) _offer.ShowAtHome();
        tracker.TabAtHome = NavigateBtnEnum.Garage;
        GoHome();
    }

    /// <summary>With a new offer home comes first.</summary>
    void OnClickMap()
    {
        if (_offer.Exists) _offer.ShowAtHome();
        else if (!AskForRating(() => screenManager.OpenScreen<SelectLevelPresenter>())) tracker.AddScreenToOpen(typeof(SelectLevelPresenter));
        GoHome();
    }

    /// <summary>At home, after a victory, and not together with a new rank.</summary>
    /// <param name="before">Opens what is to lie below the question.</param>
    bool AskForRating(Action? before)
    {
        if (!_isWon || !gameSettings.IsAvailableToShowRate(Level) || record.CheckToRefreshPromotedLevel()) return false;
        gameSettings.SetLevelCampaignShowRate(Level);
        tracker.AddScreenToTopOpen(typeof(RatingPresenter), actionBeforeOpen: before);
        return true;
    }

    /// <summary>Whoever has just won the last level sees the end first, whatever he taps.</summary>
    void GoHome()
    {
        if (_isWon && Level == LastLevel && tracker.FirstWin) screenManager.OpenScreen<CampaignEndPresenter>();
        else sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }

    /// <summary>The campaign itself has an end.</summary>
    async Task OnClickNext()
    {
        if (Level < LastLevel) await screenManager.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel { level = Level + 1 });
        else await screenManager.OpenScreen<CampaignEndPresenter>();
        if (_offer.Exists) _offer.Show(screenManager);
    }

    void OnClickReplay()
    {
        if (!till.Buy([new ResourceRecord(ResourceType.Energy, 0, staticConfigs.GetEnergyPerPlay())], "play_level")) return;
        sceneDirector.LoadInnerLoadingScene(SceneDirector.CurrentSceneName);
    }
}
