/*
 * Travels from the nozzle to the tip when the fire starts. When the fire stops, it flies on past
 * the tip by the length of the flame and then jumps back to the nozzle. Both orders stop the
 * running routines first, so that two moves never pull at the same Transform.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>What hurts in a long flame. It reaches its end only after a while, and leaves with the last of the fire.</summary>
public sealed class GiantFlameCollider : Component
{
    [Setting("At the nozzle.", Required = true)] Transform _flameStart;
    [Setting("At the tip.", Required = true)] Transform _flameEnd;
    [Setting("World units a second.")] float _speed = 18;

    bool _started;

    public void OnFlameStartFire()
    {
        _started = true;
        StopRoutines();
        Transform.Position = _flameStart.Position;
        StartRoutine(MoveTo(_flameEnd.Position));
    }

    public void OnFlameStopFire()
    {
        // A repeated stop must not start the way out again.
        if (!_started) return;
        _started = false;
        StopRoutines();
        StartRoutine(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        var beyond = _flameEnd.Position * 2 - _flameStart.Position;
        yield return Wait.For(StartRoutine(MoveTo(beyond)));
        Transform.Position = _flameStart.Position;
    }

    IEnumerator<Wait> MoveTo(Vector3 goal)
    {
        // Ends only on exact equality, so the last step has to land on the goal itself.
        while (Transform.Position != goal)
        {
            Transform.Position = Vectors.Toward(Transform.Position, goal, _speed * GameTime.StepLength);
            yield return Wait.Step;
        }
    }
}
