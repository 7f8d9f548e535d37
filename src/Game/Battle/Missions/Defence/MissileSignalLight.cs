/*
 * Switches a site between three states: steady lights with turning marks, blinking lights, or
 * everything hidden. Both lit states go through Begin, which shows the objects and starts one
 * routine. These routines never end by themselves, so each change of state first stops the one
 * that runs.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Shows what a missile site does: its lights call, or burn while it works.</summary>
public sealed class MissileSignalLight : Component
{
    [Setting] SceneObject _lights;
    [Setting("Marks on the ground where the squad has to stand.")] SceneObject _zone, _icon;
    [Setting("Turns while it works.")] Transform _marks;
    [Setting("Seconds of each light and each dark.")] float _flickerTime = 0.4f;
    [Setting("Degrees a second.")] float _turnSpeed = 90;

    public void ActiveLight() => Begin(Turn());

    public void Flickering() => Begin(Flicker());

    public void DeActiveLight()
    {
        StopRoutines();
        _lights.Hide();
        _zone.Hide();
        _icon.Hide();
    }

    void Begin(IEnumerator<Wait> work)
    {
        StopRoutines();
        // Flicker may have been stopped in a dark phase, so the lights have to be shown again
        // here.
        _lights.Show();
        _zone.Show();
        _icon.Show();
        StartRoutine(work);
    }

    IEnumerator<Wait> Turn()
    {
        while (true)
        {
            _marks.LocalEuler += new Vector3(0, 0, _turnSpeed * GameTime.StepLength);
            yield return Wait.Step;
        }
    }

    IEnumerator<Wait> Flicker()
    {
        while (true)
        {
            // Waiting before the first switch keeps the lights on for a full 0.4 seconds after
            // Begin.
            yield return Wait.Seconds(_flickerTime);
            _lights.SetActive(!_lights.IsSwitchedOn);
        }
    }
}
