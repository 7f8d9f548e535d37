namespace Drellix.Game.UI.Battle;

public sealed class ScreenHUDView : BaseView
{
    [Setting] Joystick _joystick;
    [Setting] PlayerHUD _playerHUD;
    [Setting] Button _btnPause;

    public Joystick Joystick => _joystick;

    public PlayerHUD PlayerHUD => _playerHUD;

    public Button BtnPause => _btnPause;
}
