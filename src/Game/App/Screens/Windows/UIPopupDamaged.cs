/*
 * Holds the button that UIPopupDamagedPresenter wires to quitting the game.
 */
namespace Drellix.Game.App.Screens.Windows;

public sealed class UIPopupDamaged : BaseView
{
    [Setting] public Button BtnYes { get; private set; }
}
