namespace Drellix.Game.UI.Battle;

public sealed class MissionInfoView : BaseView
{
    [Setting] Label _tmpMissionType, _ruleInfo, _extraRule, _goal, _myPowerTMP, _tmpPrice;
    [Setting("How the trip is paid.")] Image _paymentIcon;
    [Setting] Button _btnBack, _btnFight, _boosterInfoBtn;
    [Setting("What the mission is about.")] MissionPictures _pictures;
    [Setting] LevelScrollView _levels;
    [Setting] RewardRow _missionRewardGroup;
    [Setting("What each quest asks for.")] Label[] _quests = [];
    [Setting("One on each quest.")] Image[] _medals = [];
    [Setting("Of the quests, from the hardest on.", Names = "Style")] string[] _goalStyles = [];
    [Setting("Of their medals.", Names = "Style")] string[] _medalStyles = [];
    [Setting("By slot.")] VehicleCardItem[] _vehicleCardItems = [];
    [Setting] BoosterToggle[] _boosterToggles = [];

    public Label TMPMissionType => _tmpMissionType;

    public Label RuleInfo => _ruleInfo;

    public Label ExtraRule => _extraRule;

    public Label Goal => _goal;

    public Label MyPowerTMP => _myPowerTMP;

    public Button BtnBack => _btnBack;

    public Button BtnFight => _btnFight;

    public Button BoosterInfoBtn => _boosterInfoBtn;

    public MissionPictures Pictures => _pictures;

    public LevelScrollView Levels => _levels;

    public RewardRow MissionRewardGroup => _missionRewardGroup;

    public VehicleCardItem[] VehicleCardItems => _vehicleCardItems;

    public BoosterToggle[] BoosterToggles => _boosterToggles;

    /// <summary>Gold is for the hardest goal, wherever it stands.</summary>
    public void ShowGoals((float Value, string Text)[] goals)
    {
        for (int i = 0; i < _quests.Length; i++)
        {
            _quests[i].Object.SetActive(i < goals.Length);
            if (i >= goals.Length) continue;
            int harder = goals.Count(goal => goal.Value > goals[i].Value);
            _quests[i].Text = goals[i].Text;
            _quests[i].Style = _goalStyles[harder];
            _medals[i].Style = _medalStyles[harder];
        }
    }

    public void ShowPrice(string icon, string price, bool canPay)
    {
        _paymentIcon.Icon = icon;
        _tmpPrice.Object.SetActive(price.Length > 0);
        _tmpPrice.Text = price;
        _btnFight.IsOff = !canPay;
    }
}
