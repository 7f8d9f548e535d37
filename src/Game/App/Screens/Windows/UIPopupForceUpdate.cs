namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupForceUpdate : BaseView
{
    [Setting] Button _btnYes = null!;
    [Setting] TextWidget _message = null!;

    public Button BtnYes => _btnYes;

    public TextWidget Message => _message;
}
