using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Two panels: the deployments of the day, and who can be sent on the chosen one.</summary>
public sealed class BarrackView : BaseView
{
    [Setting] SlidablePanelContainer _panels;

    [Setting] ListScrollView _deploymentList;
    [Setting] DeploymentDetailInfo _deploymentDetailInfo;
    [Setting("Leads to the staff who can go.")] CustomButton _confirmBtn;
    [Setting] CustomButton _receiveAllBtn;
    [Setting] Button _rescueBtn;
    [Setting] Button _backBtn;
    [Setting("How many can still be sent out today.")] TextWidget _turnsLeftText;
    [Setting("Shown when there is none.")] UIRect _noDeployment;
    [Setting("Counts to the next ones when there is none.")] TimeFiller _nextDeployments;
    [Setting] UIRect _rewardTable;

    [Setting] ListScrollView _presetList;
    [Setting] PresetDetailInfo _presetDetailInfo;
    [Setting] Button _dispatchBtn;
    [Setting] Button _backToDeploymentsBtn;
    [Setting("The deployment for which staff are chosen.")] TextWidget _tripName;
    [Setting] RankPlate _tripRank;
    [Setting] TextWidget _tripTime;
    [Setting("Shown when nobody can go.")] TextWidget _noPresetText;

    public SlidablePanelContainer Panels => _panels;

    public ListScrollView DeploymentList => _deploymentList;

    public DeploymentDetailInfo DeploymentDetailInfo => _deploymentDetailInfo;

    public CustomButton ConfirmBtn => _confirmBtn;

    public CustomButton ReceiveAllBtn => _receiveAllBtn;

    public Button RescueBtn => _rescueBtn;

    public Button BackBtn => _backBtn;

    public TextWidget TurnsLeftText => _turnsLeftText;

    public UIRect RewardTable => _rewardTable;

    public ListScrollView PresetList => _presetList;

    public PresetDetailInfo PresetDetailInfo => _presetDetailInfo;

    public Button DispatchBtn => _dispatchBtn;

    public Button BackToDeploymentsBtn => _backToDeploymentsBtn;

    public TextWidget NoPresetText => _noPresetText;

    /// <summary>New ones come with the next day.</summary>
    public void ShowNoDeployment(bool isNone)
    {
        _noDeployment.Object.SetActive(isNone);
        if (!isNone) return;
        int left = TimeUtils.GetSecondLeftInDay();
        _nextDeployments.Setup(left, null);
        _nextDeployments.StartCountDown(TimeUtils.GetCurrentTimestampInSeconds() + left);
    }

    public void ShowTrip(DeploymentData deployment)
    {
        _tripName.Text = LocalizationManager.GetTranslation(deployment.MissionName);
        _tripRank.Show((RankType)deployment.Rank);
        _tripTime.Text = TimeFiller.TextOf(deployment.TimeReq);
    }
}
