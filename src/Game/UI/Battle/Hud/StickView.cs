namespace Drellix.Game.UI.Battle;

/// <summary>The view of a battle in which the player drives.</summary>
public abstract class StickView : BaseView
{
    [Setting] public Joystick Joystick { get; private set; }
    [Setting] public VehicleSkillUI VehicleSkillUI { get; private set; }
    [Setting("What the squad carries. It comes and goes with the stick.")] UIRect? _carried;

    /// <summary>Before the battle begins: the stick is away, and will come where and as the player wants it.</summary>
    public void PrepareControls(GameSettings settings)
    {
        ShowJoystick(false);
        Joystick.IsStatic = settings.StaticJoystick;
        ChangeSide(!settings.IsLeftSkillPosition);
    }

    /// <summary>While it is away, neither thumb nor keys drive.</summary>
    public void ShowJoystick(bool isOn)
    {
        Joystick.TakesInput = isOn;
        Joystick.Object.SetActive(isOn);
        // What runs out meanwhile still has to hear of it.
        _carried?.Alpha = isOn ? 1 : 0;
    }

    /// <summary>The stick stands across from the skill, and rests towards the edge there.</summary>
    public virtual void ChangeSide(bool isLeft)
    {
        VehicleSkillUI.SetSkillPosition(!isLeft);
        ((UIRect)Joystick.Transform).PutToSide(isLeft);
        float outwards = MathF.Abs(Joystick.Rest.X);
        Joystick.Rest = Joystick.Rest with { X = isLeft ? -outwards : outwards };
        Joystick.ForceReset();
    }
}
