/*
 * Fills the popup for one level and starts the battle from it. BindData loads what depends on the
 * level and ends in LoadDataByMode, which toggles and Select use too, so that title, quest,
 * rewards, power and lock follow _selectedDifficulty. WhyLocked and HasEnergy decide whether the
 * fight button is on, and LoadLevelScene asks them again at the press. StartBattle then pays,
 * writes the choice to the tracker and loads the scene.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>What awaits the squad in a level, and the button that starts the battle.</summary>
[PopupInfo("LevelInfo", isCloseWhenTapOutside: true)]
public sealed class UILevelInfoPresenter(
    SignalBus signalBus, UserRecordManager userRecordManager, GameClientTracker tracker, StaticConfigsBlueprint staticConfigs, SceneDirector sceneDirector,
    IScreenManager screenManager, QuestBlueprint quests, LevelBlueprint levels, IClientLog clientLog, SquadStats squadStats, GameDataManager gameDataManager,
    ResourceIconSO icons, Till till)
    : BasePopupPresenter<LevelInfoView, LevelInfoModel>(signalBus), IRehearsing
{
    /// <summary>The last level whose first battles are told.</summary>
    const int LastToldLevel = 49;

    int _indexLevel;
    LevelDifficulty _selectedDifficulty;

    /// <summary>The highest one that can be played.</summary>
    LevelDifficulty _openDifficulty;

    public Button GetFightButton => View.BtnFight;

    /// <summary>
    /// The scene name uses the index from 0, while the title shows one more: Level_4 is titled 5.
    /// </summary>
    string LevelScene => $"Level_{_indexLevel}";

    bool HasEnergy => userRecordManager.GetEnergy() >= staticConfigs.GetEnergyPerPlay();

    public bool CheckCanFight() => WhyLocked() is null && HasEnergy;

    public void TutorialSetEasyMode() => Select(LevelDifficulty.Easy);

    /// <summary>The next level.</summary>
    public void Rehearse()
    {
        // Keeps the index inside the list: with 50 levels, a reached level of 50 becomes 49.
        BindData(new LevelInfoModel { level = Math.Min(userRecordManager.GetMaxReachedLevel(), levels.Count - 1) });
        FirstLook();
    }

    /// <summary>The highest difficulty that is open, without boosters.</summary>
    public override void FirstLook()
    {
        // BindData sets _openDifficulty, so it has to run before this.
        Select(_openDifficulty);
        foreach (var booster in View.BoosterToggles) booster.SetOff();
    }

    /// <summary>Out of a battle the way back leads home.</summary>
    public override void CloseView()
    {
        // Only an opened popup in a scene other than Home loads Home; otherwise it closes as
        // popups do.
        if (ScreenStatus == ScreenStatus.Opened && SceneDirector.CurrentSceneName != SceneNames.Home)
        {
            sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
            return;
        }
        if (tracker.ScreenIsTopQueue(typeof(SelectLevelPresenter))) tracker.RemoveTopQueueScreen();
        base.CloseView();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
        View.BtnFight.OnClick.Add(LoadLevelScene);
        View.GarageBtn.OnClick.Add(GoToGarage);
        View.BoosterInfoBtn.OnClick.Add(() => screenManager.OpenScreen<BoosterInfoPresenter>());
        foreach (var mode in View.ModeToggles)
            mode.Toggle.OnChange.Add(() =>
            {
                // A toggle that goes off is ignored, so changing from one difficulty to another
                // loads only the new one.
                if (mode.Toggle.Value) LoadDataByMode(mode.Difficulty);
            });
    }

    protected override void BindData(LevelInfoModel model)
    {
        _indexLevel = model.level;
        // Must be set before the calls below: CheckLock is given it, and WhyLocked reads it by way
        // of LoadDataByMode.
        _openDifficulty = userRecordManager.GetLatestDifficulty(_indexLevel);
        bool isReached = userRecordManager.GetMaxReachedLevel() >= _indexLevel;
        foreach (var mode in View.ModeToggles) mode.CheckLock(isReached, _openDifficulty, IsWon(mode.Difficulty));
        foreach (var booster in View.BoosterToggles) booster.UpdateData();
        View.BossTitleBg.SetActive(_indexLevel % 10 is 4 or 9);
        View.Place.Show(_indexLevel);
        View.TMPAmountEnergy.Write(staticConfigs.GetEnergyPerPlay());
        for (int i = 0; i < View.VehicleCardItems.Length; i++) View.VehicleCardItems[i].ShowItemData(i);
        Listen<EnergyChangedSignal>(ShowWhetherCanFight);
        // Uses the difficulty chosen last, until FirstLook selects the highest open one.
        LoadDataByMode(_selectedDifficulty);
    }

    bool IsWon(LevelDifficulty difficulty) => userRecordManager.GetStarsAtLevel(_indexLevel, difficulty) > 0;

    void Select(LevelDifficulty difficulty)
    {
        foreach (var mode in View.ModeToggles) mode.Toggle.Show(mode.Difficulty == difficulty);
        LoadDataByMode(difficulty);
    }

    void LoadDataByMode(LevelDifficulty difficulty)
    {
        // Comes first because WhyLocked compares this field when ShowPower and ShowWhetherCanFight
        // run below.
        _selectedDifficulty = difficulty;
        bool isWon = IsWon(difficulty);
        View.TmpLevelTitle.Text = LevelTitles.Of(_indexLevel, difficulty);
        View.TmpQuestDesc.Text = quests.GetStringQuest(staticConfigs.GetQuestsFromMode(difficulty)[0]);
        View.QuestDone.SetActive(isWon);
        ShowRewards(gameDataManager.GetLevelRewards(_indexLevel, difficulty), isWon);
        ShowPower(levels[_indexLevel], difficulty);
        ShowWhetherCanFight();
    }

    void ShowRewards(ResourceRecord[] rewards, bool isWon)
    {
        View.Rewards.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
        {
            View.Rewards[i].SetResourceRecord(rewards[i]);
            View.Rewards[i].Init_LevelInfo(isWon, icons.GetResourceIcon(rewards[i]), rewards[i].Amount, RewardItem.IsSpecial(rewards[i]));
        }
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
        // Rounded up so that colour and advice go by the number on display: 120.2 becomes 121, and
        // a power of 120 counts as too low.
        int recommended = (int)MathF.Ceiling(asked);
        View.MyPowerTMP.Text = $"<color=#{(power < recommended ? "FA5151" : "85BC61")}>{power}</color> / {recommended}";
        // The advice needs an open level and an affordable upgrade besides the lack of power,
        // since upgrading does not open a locked difficulty.
        View.Advice.SetActive(power < recommended && WhyLocked() is null && userRecordManager.CanUpgradeSquad());
    }

    void ShowWhetherCanFight()
    {
        // Missing energy turns the button off but is no lock, so ShowLock leaves the offer in
        // view.
        View.BtnFight.IsOff = !CheckCanFight();
        View.ShowLock(WhyLocked());
    }

    /// <summary>
    /// The level is tested before the difficulty, so a level not yet reached gives its own reason
    /// even where both are closed.
    /// </summary>
    string? WhyLocked() => userRecordManager.GetMaxReachedLevel() < _indexLevel ? ScriptLocalization.level_not_unlock
        : _openDifficulty < _selectedDifficulty ? ScriptLocalization.mode_not_unlock
        : null;

    void LoadLevelScene()
    {
        if (WhyLocked() is { } reason) ToastManager.Warn(reason);
        else if (!HasEnergy) screenManager.OpenScreen<RefillGasPresenter>();
        else StartBattle();
    }

    void GoToGarage()
    {
        if (SceneDirector.CurrentSceneName != SceneNames.Home)
        {
            // Outside Home the wanted tab is left in the tracker before CloseView loads that
            // scene. At Home the signal below changes the tab directly.
            tracker.TabAtHome = NavigateBtnEnum.Garage;
            CloseView();
            return;
        }
        CloseView();
        screenManager.CloseScreen<SelectLevelPresenter>();
        SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage });
    }

    void StartBattle()
    {
        // Payment comes first: if the till refuses, the tracker and the boosters stay as they are
        // and no scene is loaded.
        if (!till.Buy([new ResourceRecord(ResourceType.Energy, 0, staticConfigs.GetEnergyPerPlay())], "play_level")) return;
        tracker.SetCurrentLevel(_indexLevel, _selectedDifficulty);
        // Has to come before the loop, for clearing afterwards would also drop what the toggles
        // bring along.
        tracker.ClearBooster();
        foreach (var booster in View.BoosterToggles) booster.TakeAlong(tracker);
        tracker.ClearLaterScreens();
        VibrationManager.VibrateMedium();
        // Logs only the furthest level reached while Easy has no star, up to index 49. Level 0 is
        // sent as play_lv_0 with the number 1.
        if (_indexLevel <= LastToldLevel && _indexLevel == userRecordManager.GetMaxReachedLevel() && !IsWon(LevelDifficulty.Easy))
            clientLog.LogFunnel("lv_chart", _indexLevel, $"play_lv_{_indexLevel}", _indexLevel + 1);
        sceneDirector.LoadInnerLoadingScene(LevelScene);
    }
}
