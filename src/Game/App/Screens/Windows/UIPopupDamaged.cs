namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupDamaged : BaseView
{
    [Setting] Button _btnYes;

    public Button BtnYes => _btnYes;
}
