/*
 * Holds the text and the two popup buttons that UIScreenBattlePresenter uses.
 */
namespace Drellix.Game.DevTools.Samples;

public sealed class UIScreenBattleView : BaseView
{
    [Setting] public TextWidget TxtScreenInfo { get; private set; }
    [Setting] public Button BtnInfo { get; private set; }
    [Setting] public Button BtnUserInfo { get; private set; }
}
