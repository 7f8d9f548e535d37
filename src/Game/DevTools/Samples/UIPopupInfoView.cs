namespace Drellix.Game.DevTools.Samples;

public sealed class UIPopupInfoView : BaseView
{
    [Setting] TextWidget _txtScreenInfo;

    public TextWidget TxtScreenInfo => _txtScreenInfo;
}
