namespace Drellix.Game.App.Screens.Samples;

public sealed class UIPopupInfoView : BaseView
{
    [Setting] TextWidget _txtScreenInfo = null!;

    public TextWidget TxtScreenInfo => _txtScreenInfo;
}
