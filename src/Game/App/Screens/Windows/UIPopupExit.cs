namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupExit : BaseView
{
    [Setting] Button _btnExit;
    [Setting] Button _btnStay;

    public Button BtnExit => _btnExit;

    public Button BtnStay => _btnStay;
}
