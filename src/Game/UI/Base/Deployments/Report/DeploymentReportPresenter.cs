/*
 * Claims the finished deployments of a ReportModel when the window is bound, and shows the
 * outcome. BindData passes on the records not yet claimed; Claim settles each through
 * GetReportReward, gathers the rows, then hands the crew and the list to the view. The signals and
 * the reassignment of staff follow only after all claims, so listeners meet the settled state.
 * Closing fires one more signal for the deployment list.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Fetches the staff who are back, and tells what they brought and who was lost.</summary>
[PopupInfo("DeploymentReport", isCloseWhenTapOutside: false)]
public sealed class DeploymentReportPresenter(SignalBus signalBus, BasementRecordManager basement, AvatarSO avatars)
    : ConfirmWindowBasePresenter<DeploymentReportView, ReportModel>(signalBus)
{
    const int MostOnTruck = 5;

    public override bool EscapeAction() => false;

    public override void CloseView()
    {
        base.CloseView();
        SignalBus.Fire<UpdateDeploymentScrollListSignal>();
    }

    protected override void BindData(ReportModel model)
    {
        base.BindData(model);
        View.TmpTitle?.Object.Show();
        View.TmpTitle?.Text = ScriptLocalization.deployment_report;
        // After a second tap, or when another window has covered this one, everybody was fetched already and the rows still stand.
        var waiting = model.Record.FindAll(record => record.State != DeploymentState.CLAIMED);
        if (waiting.Count > 0) Claim(waiting);
    }

    void Claim(List<DeploymentRecord> deployments)
    {
        var rows = new List<Data>();
        // Counts successes only. One among several deployments is enough for the returning truck
        // and the coin sound; at 0 the picture of defeat is shown and no sound plays.
        int completed = 0;
        // Copied before the loop claims anything, so it still names everybody who was sent,
        // whatever the claims do to the records. A deployment without StaffIDs adds nobody.
        int[] sent = [.. deployments.SelectMany(deployment => deployment.StaffIDs ?? [])];
        foreach (var deployment in deployments)
        {
            // Each call adds a whole block, from heading to empty row, so the blocks stand in the
            // order of the records.
            rows.AddRange(basement.GetReportReward(deployment, out bool isSuccess));
            if (isSuccess) completed++;
        }
        // Whoever is still there has come home.
        View.ShowCrew(sent.Select(basement.GetStaffWithId).OfType<StaffRecord>().Where(staff => staff.State != StaffState.DEATH)
            .Take(MostOnTruck).Select(staff => avatars.GetAvatar((StaffAvatarType)staff.AvatarTypeID, staff.AvatarID)), isDefeat: completed == 0);
        SignalBus.Fire(new CompleteDeploymentSignal { completedAmount = completed });
        SignalBus.Fire(new RevealItemSignal { itemType = Notify.Deployment });
        basement.ReAssignAllUnlockedStaff();
        View.ReportList.LoadData(rows);
        if (completed > 0) AudioManager.Play2DSfx("ui_claim_coin");
    }
}

public sealed class DeploymentReportView : ConfirmWindowBaseView
{
    [Setting] public AdvanceListScrollView ReportList { get; private set; }

    [Setting("Picture of a truck that comes home, with a TruckCrew.")] UIRect _return;

    [Setting("The same after a defeat.")] UIRect _retreat;

    public void ShowCrew(IEnumerable<string?> photographs, bool isDefeat)
    {
        // Both pictures are set on each call, so exactly one is active whatever was shown before.
        _return.Object.SetActive(!isDefeat);
        _retreat.Object.SetActive(isDefeat);
        (isDefeat ? _retreat : _return).Object.GetBelow<TruckCrew>()?.Show(photographs);
    }
}
