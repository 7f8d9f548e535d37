/*
 * Hands ToastCWPresenter the answers to show or hide and the ground to resize.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ToastCWView : ConfirmWindowBaseView
{
    [Setting("Holds the answers.")] UIRect buttonGroup;
    [Setting("Its ground, lower for a mere message.")] UIRect bgTrans;

    public UIRect ButtonGroup => buttonGroup;

    public UIRect BgTrans => bgTrans;
}
