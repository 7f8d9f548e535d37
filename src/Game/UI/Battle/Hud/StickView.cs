namespace Drellix.Game.UI.Battle;

/// <summary>The view of a battle in which the player drives.</summary>
public abstract class StickView : BaseView
{
    [Setting] Joystick _joystick;
    [Setting] VehicleSkillUI _vehicleSkillUI;
    [Setting("What the squad carries. It comes and goes with the stick.")] UIRect? _carried;

    public Joystick Joystick => _joystick;

    public VehicleSkillUI VehicleSkillUI => _vehicleSkillUI;

    /// <summary>Before the battle begins: the stick is away, and will come where and as the player wants it.</summary>
    public void PrepareControls(GameSettings settings)
    {
        ShowJoystick(false);
        _joystick.IsStatic = settings.StaticJoystick;
        ChangeSide(!settings.IsLeftSkillPosition);
    }

    /// <summary>While it is away, neither thumb nor keys drive.</summary>
    public void ShowJoystick(bool isOn)
    {
        _joystick.TakesInput = isOn;
        _joystick.Object.SetActive(isOn);
        // What runs out meanwhile still has to hear of it.
        _carried?.Alpha = isOn ? 1 : 0;
    }

    /// <summary>The stick stands across from the skill, and rests towards the edge there.</summary>
    public virtual void ChangeSide(bool isLeft)
    {
        _vehicleSkillUI.SetSkillPosition(!isLeft);
        ((UIRect)_joystick.Transform).PutToSide(isLeft);
        float outwards = MathF.Abs(_joystick.Rest.X);
        _joystick.Rest = _joystick.Rest with { X = isLeft ? -outwards : outwards };
        _joystick.ForceReset();
    }
}
