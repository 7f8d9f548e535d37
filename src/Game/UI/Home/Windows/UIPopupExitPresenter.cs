/*
 * Ties one button to quitting and the other to closing the window.
 */
namespace Drellix.Game.UI.Home.Windows;

/// <summary>Asks before the player leaves the game.</summary>
[PopupInfo("UIPopupExit", isCloseWhenTapOutside: true)]
public sealed class UIPopupExitPresenter(SignalBus signalBus, World world) : BasePopupPresenter<UIPopupExit>(signalBus)
{
    public override void BindData()
    {
        View.BtnExit.OnClick.Add(world.Quit);
        View.BtnStay.OnClick.Add(CloseView);
    }

    public override void Dispose()
    {
        // Takes off what BindData added, so that handlers do not pile up if the buttons are bound
        // again.
        View.BtnExit.OnClick.RemoveAll();
        View.BtnStay.OnClick.RemoveAll();
        base.Dispose();
    }
}
