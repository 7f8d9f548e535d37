namespace Drellix.Game.DevTools.Samples;

public sealed class UIScreenBattleView : BaseView
{
    [Setting] TextWidget _txtScreenInfo;
    [Setting] Button _btnInfo;
    [Setting] Button _btnUserInfo;

    public TextWidget TxtScreenInfo => _txtScreenInfo;

    public Button BtnInfo => _btnInfo;

    public Button BtnUserInfo => _btnUserInfo;
}
