namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupForceUpdate : BaseView
{
    [Setting] Button _btnYes;
    [Setting] TextWidget _message;

    public Button BtnYes => _btnYes;

    public TextWidget Message => _message;
}
