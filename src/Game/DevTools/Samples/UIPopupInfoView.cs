/*
 * Holds the text widget that UIPopupInfoPresenter writes to.
 */
namespace Drellix.Game.DevTools.Samples;

public sealed class UIPopupInfoView : BaseView
{
    [Setting] public TextWidget TxtScreenInfo { get; private set; }
}
