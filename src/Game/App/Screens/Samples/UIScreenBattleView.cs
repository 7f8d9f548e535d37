/*
 * Gives other code read access to a text and two buttons from its settings, and leaves filling and
 * wiring to it.
 */
namespace Drellix.Game.App.Screens.Samples;

public sealed class UIScreenBattleView : BaseView
{
    [Setting] TextWidget _txtScreenInfo = null!;
    [Setting] Button _btnInfo = null!;
    [Setting] Button _btnUserInfo = null!;

    public TextWidget TxtScreenInfo => _txtScreenInfo;

    public Button BtnInfo => _btnInfo;

    public Button BtnUserInfo => _btnUserInfo;
}
