/*
 * Hands out the panel, the answers' holder and the ground of a confirm window, so that its layout
 * can be changed from outside.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class ToastCWView : ConfirmWindowBaseView
{
    [Setting("The panel that pops up.")] UIRect bg;
    [Setting("Holds the answers.")] UIRect buttonGroup;
    [Setting("Its ground, lower for a mere message.")] UIRect bgTrans;

    public UIRect BG => bg;

    public UIRect ButtonGroup => buttonGroup;

    public UIRect BgTrans => bgTrans;
}
