/*
 * Holds two buttons; UIPopupExitPresenter makes one quit and the other close the popup.
 */
namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupExit : BaseView
{
    [Setting] public Button BtnExit { get; private set; }
    [Setting] public Button BtnStay { get; private set; }
}
