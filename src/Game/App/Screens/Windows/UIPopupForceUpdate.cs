/*
 * Holds a message and button whose texts the presenter replaces when StorePage.Address is null.
 */
namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupForceUpdate : BaseView
{
    [Setting] public Button BtnYes { get; private set; }
    [Setting] public TextWidget Message { get; private set; }
}
