using Drellix.Game.UI.Base.Widgets;
using Drellix.Game.UI.Home.Buttons;
using Drellix.Game.UI.Home.Tabs;

namespace Drellix.Game.UI.Base.Deployments;

/// <summary>Two panels: the deployments of the day, and who can be sent on the chosen one.</summary>
public sealed class BarrackView : BaseView
{
    [Setting] SlidablePanelContainer _panels = null!;

    [Setting] ListScrollView _deploymentList = null!;
    [Setting] DeploymentDetailInfo _deploymentDetailInfo = null!;
    [Setting("Leads to the staff who can go.")] CustomButton _confirmBtn = null!;
    [Setting] CustomButton _receiveAllBtn = null!;
    [Setting] Button _rescueBtn = null!;
    [Setting] Button _backBtn = null!;
    [Setting("How many can still be sent out today.")] TextWidget _turnsLeftText = null!;
    [Setting("Shown when there is none.")] UIRect _noDeployment = null!;
    [Setting] UIRect _rewardTable = null!;

    [Setting] ListScrollView _presetList = null!;
    [Setting] PresetDetailInfo _presetDetailInfo = null!;
    [Setting] Button _dispatchBtn = null!;
    [Setting] Button _backToDeploymentsBtn = null!;
    [Setting("The deployment for which staff are chosen.")] TextWidget _tripName = null!;
    [Setting] RankPlate _tripRank = null!;
    [Setting] TextWidget _tripTime = null!;
    [Setting("Shown when nobody can go.")] TextWidget _noPresetText = null!;

    public SlidablePanelContainer Panels => _panels;

    public ListScrollView DeploymentList => _deploymentList;

    public DeploymentDetailInfo DeploymentDetailInfo => _deploymentDetailInfo;

    public CustomButton ConfirmBtn => _confirmBtn;

    public CustomButton ReceiveAllBtn => _receiveAllBtn;

    public Button RescueBtn => _rescueBtn;

    public Button BackBtn => _backBtn;

    public TextWidget TurnsLeftText => _turnsLeftText;

    public UIRect NoDeployment => _noDeployment;

    public UIRect RewardTable => _rewardTable;

    public ListScrollView PresetList => _presetList;

    public PresetDetailInfo PresetDetailInfo => _presetDetailInfo;

    public Button DispatchBtn => _dispatchBtn;

    public Button BackToDeploymentsBtn => _backToDeploymentsBtn;

    public TextWidget NoPresetText => _noPresetText;

    public void ShowTrip(DeploymentData deployment)
    {
        _tripName.Text = LocalizationManager.GetTranslation(deployment.MissionName);
        _tripRank.Show((RankType)deployment.Rank);
        _tripTime.Text = TimeFiller.TextOf(deployment.TimeReq);
    }
}
