namespace Drellix.Game.App.Screens.Windows;

public sealed class ToastConfirmView : ConfirmWindowBaseView
{
    [Setting] TextWidget _contentTMP;

    public TextWidget ContentTMP => _contentTMP;
}
