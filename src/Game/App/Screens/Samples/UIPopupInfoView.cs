/*
 * Gives other code read access to the one text widget named in its settings.
 */
namespace Drellix.Game.App.Screens.Samples;

public sealed class UIPopupInfoView : BaseView
{
    [Setting] TextWidget _txtScreenInfo;

    public TextWidget TxtScreenInfo => _txtScreenInfo;
}
