namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupDamaged : BaseView
{
    [Setting] Button _btnYes = null!;

    public Button BtnYes => _btnYes;
}
