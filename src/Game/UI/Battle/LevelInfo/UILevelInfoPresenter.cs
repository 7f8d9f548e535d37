namespace Drellix.Game.UI.Battle;

/// <summary>What awaits the squad in a level, and the button that starts the battle.</summary>
[PopupInfo("LevelInfo", isCloseWhenTapOutside: true)]
public sealed class UILevelInfoPresenter(
    SignalBus signalBus, UserRecordManager userRecordManager, GameClientTracker tracker, StaticConfigsBlueprint staticConfigs, SceneDirector sceneDirector,
    IScreenManager screenManager, QuestBlueprint quests, LevelBlueprint levels, SquadStats squadStats, GameDataManager gameDataManager, ResourceIconSO icons)
    : BasePopupPresenter<LevelInfoView, LevelInfoModel>(signalBus)
{
    /// <summary>Seconds of a short message.</summary>
    const float ToastTime = 0.4f;

    int _indexLevel;
    LevelDifficulty _selectedDifficulty, _latestDifficulty;

    public bool CheckCanFight() => userRecordManager.GetMaxReachedLevel() >= _indexLevel && userRecordManager.GetEnergy() >= staticConfigs.GetEnergyPerPlay()
        && _latestDifficulty >= _selectedDifficulty;

    /// <summary>Out of a battle the way back leads home.</summary>
    public override void CloseView()
    {
        if (ScreenStatus == ScreenStatus.Opened && SceneDirector.CurrentSceneName != SceneNames.Home) sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
        else base.CloseView();
    }

    public override void Dispose()
    {
        View.BtnBack.OnClick.RemoveAll();
        View.BtnFight.OnClick.RemoveAll();
        foreach (var toggle in View.ModeToggles) toggle.OnChange.RemoveAll();
        SignalBus.Unsubscribe<EnergyChangedSignal>(OnEnergyChanged);
    }

    protected override void BindData(LevelInfoModel model)
    {
        Dispose();
        _indexLevel = model.level;
        _latestDifficulty = userRecordManager.GetLatestDifficulty(_indexLevel);
        for (int i = 0; i < View.ModeToggles.Length; i++) BindToggle(View.ModeToggles[i], (LevelDifficulty)i);
        View.TMPAmountEnergy.Write(staticConfigs.GetEnergyPerPlay());
        for (int i = 0; i < View.VehicleCardItems.Length; i++) View.VehicleCardItems[i].ShowItemData(i);
        View.BtnBack.OnClick.Add(OnClickBack);
        View.BtnFight.OnClick.Add(LoadLevelScene);
        SignalBus.Subscribe<EnergyChangedSignal>(OnEnergyChanged);
        LoadDataByMode(_latestDifficulty);
    }

    void BindToggle(Toggle toggle, LevelDifficulty difficulty)
    {
        toggle.Show(difficulty == _latestDifficulty);
        toggle.OnChange.Add(() =>
        {
            if (!toggle.Value) return;
            UIServices.PlaySoundClick();
            LoadDataByMode(difficulty);
        });
    }

    void LoadDataByMode(LevelDifficulty difficulty)
    {
        _selectedDifficulty = difficulty;
        bool isWon = userRecordManager.GetStarsAtLevel(_indexLevel, difficulty) > 0;
        View.TmpLevelTitle.Text = LevelTitles.Of(_indexLevel, difficulty);
        View.TmpQuestDesc.Text = quests.GetStringQuest(staticConfigs.GetQuestsFromMode(difficulty)[0]);
        ShowRewards(gameDataManager.GetLevelRewards(_indexLevel, difficulty), isWon);
        ShowPower(levels[_indexLevel], difficulty);
        View.BtnFight.Rect.Grey = CheckCanFight() ? 0 : 1;
    }

    void ShowRewards(ResourceRecord[] rewards, bool isWon)
    {
        View.Rewards.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
            View.Rewards[i].Init_LevelInfo(isWon, icons.GetResourceIcon(rewards[i]), rewards[i].Amount,
                rewards[i].Type is not (ResourceType.Coin or ResourceType.Cash));
        View.Rewards.Reveal();
    }

    void ShowPower(LevelRecord level, LevelDifficulty difficulty)
    {
        int power = squadStats.GetTotalPowerOfSquad();
        float asked = difficulty switch
        {
            LevelDifficulty.Hard => level.PowHard,
            LevelDifficulty.Normal => level.PowNormal,
            _ => level.PowEasy,
        };
        int recommended = (int)MathF.Ceiling(asked);
        View.MyPowerTMP.Text = $"<color=#{(power < recommended ? "FA5151" : "85BC61")}>{power}</color>/{recommended}";
    }

    void OnEnergyChanged() => View.BtnFight.Rect.Grey = CheckCanFight() ? 0 : 1;

    void OnClickBack()
    {
        UIServices.PlaySoundClick();
        CloseView();
    }

    void LoadLevelScene()
    {
        UIServices.PlaySoundClick();
        if (userRecordManager.GetMaxReachedLevel() < _indexLevel) Warn(ScriptLocalization.level_not_unlock);
        else if (userRecordManager.GetEnergy() < staticConfigs.GetEnergyPerPlay()) screenManager.OpenScreen<RefillGasPresenter>();
        else if (_latestDifficulty < _selectedDifficulty) Warn(ScriptLocalization.mode_not_unlock);
        else StartBattle();
    }

    void StartBattle()
    {
        if (!userRecordManager.MinusEnergy(staticConfigs.GetEnergyPerPlay(), "play_level")) return;
        tracker.SetCurrentLevel(_indexLevel, _selectedDifficulty);
        tracker.ClearLaterScreens();
        VibrationManager.VibrateMedium();
        sceneDirector.LoadInnerLoadingScene($"Level_{_indexLevel}");
    }

    static void Warn(string message)
    {
        var toasts = ToastManager.Instance;
        toasts.ShowToast(message, toasts.WarningColor, ToastTime, ToastTime);
    }
}
