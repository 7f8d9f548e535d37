/*
 * Hands the confirm button to the presenter, which gives it its action.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class UIPopupForceUpdate : BaseView
{
    [Setting] Button _btnYes = null!;

    public Button BtnYes => _btnYes;
}
