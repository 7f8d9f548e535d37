namespace Drellix.Game.UI.Battle;

/// <summary>The view of a battle in which the player drives.</summary>
public abstract class StickView : BaseView
{
    [Setting] Joystick _joystick;

    public Joystick Joystick => _joystick;

    /// <summary>While it is away, neither thumb nor keys drive.</summary>
    public void ShowJoystick(bool isOn)
    {
        _joystick.TakesInput = isOn;
        _joystick.Object.SetActive(isOn);
    }
}
