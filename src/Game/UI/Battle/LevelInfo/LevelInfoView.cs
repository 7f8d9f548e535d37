namespace Drellix.Game.UI.Battle;

public sealed class LevelInfoView : BaseView
{
    [Setting] Label _tmpLevelTitle, _tmpQuestDesc, _myPowerTMP, _tmpAmountEnergy;
    [Setting("Behind the title of a level with a boss.")] SceneObject _bossTitleBg;
    [Setting("Shown when the quest was done.")] SceneObject _questDone;
    [Setting("Says that the player can pay for the upgrade that he needs.")] SceneObject _advice;
    [Setting("On the advice.")] Button _garageBtn;
    [Setting("On the button that starts the battle.")] SceneObject _offer;
    [Setting("Stands in its place: why the difficulty is locked.")] SceneObject _locked;
    [Setting] Label _lockedReason;
    [Setting] LevelPlace _place;
    [Setting] Button _btnBack, _btnFight, _boosterInfoBtn;
    [Setting] RewardRow _rewards;
    [Setting("By slot.")] VehicleCardItem[] _vehicleCardItems = [];
    [Setting("Easy, normal, hard.")] LevelModeToggle[] _modeToggles = [];
    [Setting] BoosterToggle[] _boosterToggles = [];

    public Label TmpLevelTitle => _tmpLevelTitle;

    public Label TmpQuestDesc => _tmpQuestDesc;

    public Label MyPowerTMP => _myPowerTMP;

    public Label TMPAmountEnergy => _tmpAmountEnergy;

    public SceneObject BossTitleBg => _bossTitleBg;

    public SceneObject QuestDone => _questDone;

    public SceneObject Advice => _advice;

    public LevelPlace Place => _place;

    public Button BtnBack => _btnBack;

    public Button BtnFight => _btnFight;

    public Button GarageBtn => _garageBtn;

    public Button BoosterInfoBtn => _boosterInfoBtn;

    public RewardRow Rewards => _rewards;

    public VehicleCardItem[] VehicleCardItems => _vehicleCardItems;

    public LevelModeToggle[] ModeToggles => _modeToggles;

    public BoosterToggle[] BoosterToggles => _boosterToggles;

    /// <param name="reason">Null if the level may be played.</param>
    public void ShowLock(string? reason)
    {
        _offer.SetActive(reason is null);
        _locked.SetActive(reason is not null);
        _lockedReason.Text = reason ?? "";
    }
}
