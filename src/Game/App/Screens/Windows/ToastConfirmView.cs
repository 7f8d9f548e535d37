/*
 * Adds the text field that ToastConfirmPresenter fills from the notice's content.
 */
namespace Drellix.Game.App.Screens.Windows;

public sealed class ToastConfirmView : ConfirmWindowBaseView
{
    [Setting] public TextWidget ContentTMP { get; private set; }
}
