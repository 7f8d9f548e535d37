/*
 * Holds the controls that the presenter of the options window needs: two buttons to bind and a
 * label to fill.
 */
namespace Drellix.Game.UI.Home;

public sealed class UIPopupSetting : BaseView
{
    [Setting] public Button BtnBack { get; private set; }
    [Setting] public Button LanguageBtn { get; private set; }
    [Setting] public Label Version { get; private set; }
}
