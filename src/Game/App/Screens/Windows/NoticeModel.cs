/*
 * Adds the message body, which ToastConfirmPresenter copies into its view when binding.
 */
namespace Drellix.Game.App.Screens.Windows;

public sealed class NoticeModel : ConfirmWindowBaseModel
{
    public string content = "";
}
