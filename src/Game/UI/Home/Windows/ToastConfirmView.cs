/*
 * Adds a content text to the common confirm window.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class ToastConfirmView : ConfirmWindowBaseView
{
    [Setting] TextWidget _contentTMP = null!;

    public TextWidget ContentTMP => _contentTMP;
}
