using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Battle;

public sealed class UIPopupPause : BaseView
{
    [Setting] Button _btnContinue, _btnGoHomeMenu;
    [Setting] SettingControls _options;
    [Setting] Label _txtLevel, _countdown;
    [Setting("Holds all but the countdown.")] SceneObject _main;

    public Button BtnContinue => _btnContinue;

    public Button BtnGoHomeMenu => _btnGoHomeMenu;

    public SettingControls Options => _options;

    public Label TxtLevel => _txtLevel;

    public Label Countdown => _countdown;

    public SceneObject Main => _main;
}
