/*
 * Holds the controls of the barrack's two panels and fills the parts that need only plain data.
 * BarrackPresenter binds the buttons, loads both lists and decides which panel is in front. It
 * calls ShowNoDeployment at each reload of the deployments and ShowTrip when it opens the staff
 * panel.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Two panels: the deployments of the day, and who can be sent on the chosen one.</summary>
public sealed class BarrackView : BaseView
{
    [Setting] public SlidablePanelContainer Panels { get; private set; }

    [Setting] public ListScrollView DeploymentList { get; private set; }
    [Setting] public DeploymentDetailInfo DeploymentDetailInfo { get; private set; }
    [Setting("Leads to the staff who can go.")] public CustomButton ConfirmBtn { get; private set; }
    [Setting] public CustomButton ReceiveAllBtn { get; private set; }
    [Setting] public Button RescueBtn { get; private set; }
    [Setting] public Button BackBtn { get; private set; }
    [Setting("How many can still be sent out today.")] public TextWidget TurnsLeftText { get; private set; }
    [Setting("Shown when there is none.")] UIRect _noDeployment;
    [Setting("Counts to the next ones when there is none.")] TimeFiller _nextDeployments;
    [Setting] public UIRect RewardTable { get; private set; }

    [Setting] public ListScrollView PresetList { get; private set; }
    [Setting] public PresetDetailInfo PresetDetailInfo { get; private set; }
    [Setting] public Button DispatchBtn { get; private set; }
    [Setting] public Button BackToDeploymentsBtn { get; private set; }
    [Setting("The deployment for which staff are chosen.")] TextWidget _tripName;
    [Setting] RankPlate _tripRank;
    [Setting] TextWidget _tripTime;
    [Setting("Shown when nobody can go.")] public TextWidget NoPresetText { get; private set; }

    /// <summary>New ones come with the next day.</summary>
    public void ShowNoDeployment(bool isNone)
    {
        _noDeployment.Object.SetActive(isNone);
        // The countdown is needed only while the list is empty.
        if (!isNone) return;
        int left = TimeUtils.GetSecondLeftInDay();
        // The length of the countdown and its end both come from the same number of seconds: with
        // 3600 left, it spans 3600 and ends 3600 after the current timestamp. No callback is
        // passed, so new deployments reach the screen by signal and not through this timer.
        _nextDeployments.Setup(left, null);
        _nextDeployments.StartCountDown(TimeUtils.GetCurrentTimestampInSeconds() + left);
    }

    /// <summary>
    /// Repeats name, rank and duration on the staff panel, where the deployment list has slid away.
    /// </summary>
    public void ShowTrip(DeploymentData deployment)
    {
        _tripName.Text = LocalizationManager.GetTranslation(deployment.MissionName);
        _tripRank.Show((RankType)deployment.Rank);
        _tripTime.Text = TimeFiller.TextOf(deployment.TimeReq);
    }
}
