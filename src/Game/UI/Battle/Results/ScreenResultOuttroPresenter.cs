namespace Drellix.Game.UI.Battle;

/// <summary>Closes a campaign battle: writes its outcome into the player's record, pays out, and leads on.</summary>
[ScreenInfo("ResultOuttro")]
public sealed class ScreenResultOuttroPresenter(
    SignalBus signalBus, SceneDirector sceneDirector, IScreenManager screenManager, GameClientTracker tracker,
    UserRecordManager record, QuestBlueprint questBlueprint,
    QuestTracker questTracker, StaticConfigsBlueprint staticConfigs, PlayerItemReceiver receiver, GameDataManager gameDataManager, ResourceIconSO icons)
    : BaseScreenPresenter<ResultOuttroView>(signalBus)
{
    const string Where = "level_result";

    /// <summary>Every won difficulty is stored with all its stars.</summary>
    const int AllStars = 111;

    const int LastLevel = 149, EquipGunTutorial = 4;

    bool _result, _isX2;

    int Level => tracker.CurrentLevel;

    LevelDifficulty Difficulty => tracker.CurrentLevelDifficulty;

    public override void BindData()
    {
        Dispose();
        _isX2 = false;
        _result = LevelManager.Instance.State == LevelState.Victory;
        GameBooster.SetNormal();
        AudioManager.Play2DSfx(_result ? "game_win" : "game_lose");
        View.ShowOutcome(_result);
        View.TmpLevel.Text = LevelTitles.Of(Level, Difficulty);
        View.HomeBtn.OnClick.Add(OnClickHome);
        View.MapBtn.OnClick.Add(OnClickMap);
        View.NextBtn.OnClick.Add(_result ? OnClickNext : OnClickReplay);
        View.NextBtn.Object.SetActive(!_result || Level < LastLevel);
        View.ReceiveBonusBtn.OnClick.Add(OnClickReceiveBonus);

        var quests = staticConfigs.GetQuestsFromMode(Difficulty);
        bool wasWon = record.GetStarsAtLevel(Level, Difficulty) > 0;
        bool isQuestDone = Array.Exists(quests, questTracker.IsQuestComplete);
        if (_result) RecordVictory();
        else tracker.AddTrackingFailedLevel(Level);
        ShowObjective(quests[0]);
        ShowQuestResult(isClaimed: wasWon, isGranted: _result && !wasWon && isQuestDone);
        ShowPlayReward();
        record.Save();
    }

    public override bool EscapeAction() => false;

    public override void Dispose()
    {
        View.HomeBtn.OnClick.RemoveAll();
        View.MapBtn.OnClick.RemoveAll();
        View.NextBtn.OnClick.RemoveAll();
        View.ReceiveBonusBtn.OnClick.RemoveAll();
    }

    void RecordVictory()
    {
        if (record.GetStarsAtLevel(Level, LevelDifficulty.Easy) == 0) tracker.SetFirstWin(true);
        record.CompleteLevel(Level, Difficulty, AllStars);
        record.Save();
        SignalBus.Fire(new ClearLevelSignal { level = Level });
    }

    void ShowObjective(int quest)
    {
        bool isDone = _result && questTracker.IsQuestComplete(quest);
        View.MainObjective.Text = questBlueprint.GetStringQuest(quest);
        View.MainObjective.Colour = isDone ? new Colour(0.76f, 0.95f, 0.65f) : new Colour(0.96f, 0.23f, 0.23f);
    }

    void ShowQuestResult(bool isClaimed, bool isGranted)
    {
        var rewards = gameDataManager.GetLevelRewards(Level, Difficulty);
        View.QuestRewards.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
        {
            var reward = rewards[i];
            bool isSpecial = reward.Type is not (ResourceType.Coin or ResourceType.Cash);
            View.QuestRewards[i].Init_Result(isClaimed || isGranted, icons.GetResourceIcon(reward), reward.Amount, isSpecial);
            if (isClaimed) View.QuestRewards[i].Init_ResultMarkAlreadyClaim();
            else if (isGranted) Grant(reward);
        }
        View.QuestRewards.Reveal();
    }

    void Grant(ResourceRecord reward)
    {
        bool isFirstGun = reward.Type == ResourceType.Weapon && !record.GetTutorialState(EquipGunTutorial);
        int level = isFirstGun ? DrellixConfig.RemoteConfig.TutorialLevelEquipWeapon : reward.Level;
        record.AddResourceWithType(reward.Type, reward.ItemID, reward.Amount, level, Where, "level_reward");
    }

    void ShowPlayReward()
    {
        int coins = receiver.TotalCoin;
        int from = DrellixConfig.RemoteConfig.ShowAdsXUntilLevel;
        View.ReceiveBonusBtn.Object.SetActive(coins > 0 && (from < 0 || Level >= from));
        View.ReceiveBonusBtn.Interactable = true;
        View.BonusRewardTMP.Text = $"+{2 * coins}";
        View.Coins.Write(coins);
        if (coins > 0) record.AddCoin(coins, Where, "play_reward");
    }

    void OnClickReceiveBonus()
    {
        UIServices.PlaySoundClick();
        if (_isX2) Tell(ScriptLocalization.already_claimed);
        else if (!AdsManager.Instance.IsAdReady) Tell(ScriptLocalization.no_ads_available);
        else AdsManager.Instance.ShowRewardedAd(ReceiveBonus, null, Level, Difficulty, "level_ad_bonus");
    }

    void ReceiveBonus()
    {
        if (_isX2) return;
        _isX2 = true;
        record.AddCoin(2 * receiver.TotalCoin, Where, "ad_bonus");
        View.ReceiveBonusBtn.Interactable = false;
        Tell(string.Format(System.Globalization.CultureInfo.InvariantCulture, ScriptLocalization.claim_bonus_x, $"{3 * receiver.TotalCoin}<sprite=1>"));
    }

    static void Tell(string message)
    {
        var toasts = ToastManager.Instance;
        toasts.ShowToast(message, toasts.MessageColor, 0.4f, 0.4f);
    }

    void OnClickHome() => GoHome();

    void OnClickMap()
    {
        tracker.AddScreenToOpen(typeof(SelectLevelPresenter));
        GoHome();
    }

    void GoHome()
    {
        UIServices.PlaySoundClick();
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }

    void OnClickNext()
    {
        UIServices.PlaySoundClick();
        screenManager.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel { level = Level + 1 });
    }

    void OnClickReplay()
    {
        UIServices.PlaySoundClick();
        if (record.MinusEnergy(staticConfigs.GetEnergyPerPlay(), "play_level")) sceneDirector.LoadInnerLoadingScene(SceneDirector.CurrentSceneName);
        else screenManager.OpenScreen<RefillGasPresenter>();
    }
}
