/*
 * Hands over the first drone and leads on to the result of the battle. Opening it only vibrates;
 * the work waits for OnClaim, which closes the popup, takes the drone, stops the sounds and only
 * then opens the result screen.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Gives the player the first drone. Then comes the result of the battle.</summary>
[PopupInfo("UIPopupPickupDrone", isCloseWhenTapOutside: false)]
public sealed class UIPopupPickupDronePresenter(
    SignalBus signalBus, IScreenManager screenManager, FirstDrone drone)
    : BasePopupPresenter<UIPopupPickupDrone>(signalBus)
{
    public override void BindData() => VibrationManager.VibrateLight();

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnClaim.OnClick.Add(OnClaim);
    }

    void OnClaim()
    {
        CloseView();
        drone.Take();
        AudioManager.TemporaryStopAll();
        screenManager.OpenScreen<ScreenResultOuttroPresenter>();
    }
}

public sealed class UIPopupPickupDrone : BaseView
{
    [Setting] public Button BtnClaim { get; private set; }
}
