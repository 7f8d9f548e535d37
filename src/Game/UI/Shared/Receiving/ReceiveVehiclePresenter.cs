using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Shared;

/// <summary>A new vehicle. Whoever opens it fires <see cref="UnlockSuccessSignal"/> before, so that the preview shows the vehicle.</summary>
[PopupInfo("ReceiveVehicle", isCloseWhenTapOutside: true)]
public sealed class ReceiveVehiclePresenter(SignalBus signalBus, ReceiveResourceManager receiver, PlayerVehicleBlueprint vehicleBlueprint)
    : BasePopupPresenter<ReceiveVehicleView, VehicleModel>(signalBus)
{
    readonly ChangeRotatePreviewState _changeRotatePreviewState = new();

    public override bool EscapeAction() => View.CloseBtn.Object.IsActive;

    public override void OpenView()
    {
        base.OpenView();
        // The picture has a camera of its own; that of the tab below stays where it is.
        if (GarageViewer.Exists) GarageViewer.Instance.SetEnableView(true);
    }

    public override void CloseView()
    {
        if (ScreenStatus == ScreenStatus.Closed) return;
        base.CloseView();
        (_changeRotatePreviewState.isRotate, _changeRotatePreviewState.reset) = (true, true);
        SignalBus.Fire(_changeRotatePreviewState);
        if (Model is { isCompensate: true, vehicleID: var vehicle }) receiver.ShowCompensation(vehicle);
    }

    public Button Tutorial_GetOkBtn() => View.CloseBtn;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        if (GarageViewer.Exists) View.ImgCar.Picture = GarageViewer.Instance.GetVisual();
    }

    protected override void BindData(VehicleModel model)
    {
        View.NameTMP.Text = LocalizationManager.GetTranslation(vehicleBlueprint[model.vehicleID].Name);
        View.Reveal();
    }
}
