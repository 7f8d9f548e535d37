/*
 * Holds the widgets of the user popup: UIPopupUserInfoPresenter fills the texts from a UserInfo
 * and listens to the button.
 */
namespace Drellix.Game.DevTools.Samples;

public sealed class UIPopupUserInfoView : BaseView
{
    [Setting] public TextWidget TxtCounter { get; private set; }
    [Setting] public TextWidget TxtName { get; private set; }
    [Setting] public TextWidget TxtSex { get; private set; }
    [Setting] public TextWidget TxtAge { get; private set; }
    [Setting] public TextWidget TxtAddress { get; private set; }
    [Setting] public Button BtnInfo { get; private set; }
}
