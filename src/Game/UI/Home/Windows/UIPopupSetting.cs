namespace Drellix.Game.UI.Home;

public sealed class UIPopupSetting : BaseView
{
    [Setting] Button _btnBack, _languageBtn;
    [Setting] Label _version;

    public Button BtnBack => _btnBack;

    public Button LanguageBtn => _languageBtn;

    public Label Version => _version;
}
