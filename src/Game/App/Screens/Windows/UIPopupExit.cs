namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupExit : BaseView
{
    [Setting] Button _btnExit = null!;
    [Setting] Button _btnStay = null!;

    public Button BtnExit => _btnExit;

    public Button BtnStay => _btnStay;
}
