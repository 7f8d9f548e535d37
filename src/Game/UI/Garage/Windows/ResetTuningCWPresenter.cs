namespace Drellix.Game.UI.Garage;

/// <summary>Asks whether the tuning of a vehicle shall be taken back. Only Yes is an answer; who opened it does the rest.</summary>
[PopupInfo("ResetTuningCW", isCloseWhenTapOutside: true)]
public sealed class ResetTuningCWPresenter(SignalBus signalBus, UserRecordManager userRecordManager, StaticConfigsBlueprint staticConfigsBlueprint)
    : ConfirmWindowBasePresenter<ResetTuningCWView, InfoCarModel>(signalBus)
{
    protected override void BindData(InfoCarModel model)
    {
        base.BindData(model);
        var cost = staticConfigsBlueprint.TuningResetShardPerReset;
        View.ResourceTMP.Text = UIServices.ToResourceText(cost);
        View.BtnYes?.IsOff = !userRecordManager.IsEnoughResource(cost) || userRecordManager.GetNumberOfTuningNode(model.vehicleID) < 1;
    }

    protected override void OnClick_No() => CloseView();
}

public sealed class ResetTuningCWView : ConfirmWindowBaseView
{
    [Setting("What it costs.")] TextWidget resourceTMP;

    public TextWidget ResourceTMP => resourceTMP;
}
