namespace Drellix.Game.UI.Battle;

public sealed class LevelInfoView : BaseView
{
    [Setting] Label _tmpLevelTitle, _tmpQuestDesc, _myPowerTMP, _tmpAmountEnergy;
    [Setting] Button _btnBack, _btnFight;
    [Setting] RewardRow _rewards;
    [Setting("By slot.")] VehicleCardItem[] _vehicleCardItems = [];
    [Setting("Easy, normal, hard.")] Toggle[] _modeToggles = [];

    public Label TmpLevelTitle => _tmpLevelTitle;

    public Label TmpQuestDesc => _tmpQuestDesc;

    public Label MyPowerTMP => _myPowerTMP;

    public Label TMPAmountEnergy => _tmpAmountEnergy;

    public Button BtnBack => _btnBack;

    public Button BtnFight => _btnFight;

    public RewardRow Rewards => _rewards;

    public VehicleCardItem[] VehicleCardItems => _vehicleCardItems;

    public Toggle[] ModeToggles => _modeToggles;
}
