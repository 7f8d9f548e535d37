/*
 * Wires one button to quitting and the other to closing; unlike UIPopupDamagedPresenter, it leaves
 * EscapeAction to the base.
 */
namespace Drellix.Game.App.Screens.Windows;

/// <summary>Asks before the player leaves the game.</summary>
[PopupInfo("UIPopupExit", isCloseWhenTapOutside: true)]
public sealed class UIPopupExitPresenter(SignalBus signalBus, World world) : BasePopupPresenter<UIPopupExit>(signalBus)
{
    /// <summary>
    /// Empty because the view exposes only buttons, with no text to fill.
    /// </summary>
    public override void BindData()
    {
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnExit.OnClick.Add(world.Quit);
        View.BtnStay.OnClick.Add(CloseView);
    }
}
