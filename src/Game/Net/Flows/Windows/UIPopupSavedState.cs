namespace Drellix.Game.Net.Flows.Windows;

public sealed class UIPopupSavedState : ConfirmWindowBaseView
{
    [Setting] TextWidget _message;

    public TextWidget Message => _message;
}
