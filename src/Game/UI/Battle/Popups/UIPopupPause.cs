namespace Drellix.Game.UI.Battle;

public sealed class UIPopupPause : BaseView
{
    [Setting] Button _btnContinue, _btnGoHomeMenu;
    [Setting] Slider _musicSetting, _sfxSetting;
    [Setting] Toggle _toggleVibrate, _toggleTextDamage, _toggleJoystick, _toggleLeftSkillPosition;
    [Setting] Label _txtLevel, _countdown;
    [Setting("Holds all but the countdown.")] SceneObject _main;

    public Button BtnContinue => _btnContinue;

    public Button BtnGoHomeMenu => _btnGoHomeMenu;

    public Slider MusicSetting => _musicSetting;

    public Slider SfxSetting => _sfxSetting;

    public Toggle ToggleVibrate => _toggleVibrate;

    public Toggle ToggleTextDamage => _toggleTextDamage;

    /// <summary>On when the stick comes to the thumb.</summary>
    public Toggle ToggleJoystick => _toggleJoystick;

    public Toggle ToggleLeftSkillPosition => _toggleLeftSkillPosition;

    public Label TxtLevel => _txtLevel;

    public Label Countdown => _countdown;

    public SceneObject Main => _main;
}
