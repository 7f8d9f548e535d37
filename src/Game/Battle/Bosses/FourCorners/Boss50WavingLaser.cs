/*
 * Runs one attack as a routine: it sets the beam to its first pose, waits, starts one pair of
 * guns, swings the beam back and forth, stops the guns and waits again. The side drawn for the
 * guns also gives the first swing its direction. Stopping the action early silences the guns, too.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Swings a beam to and fro, further each time, while two corner guns fire.</summary>
public sealed class Boss50WavingLaser : ARoutineAction
{
    [Setting("What carries the beam.", Required = true)] Transform _rotationTransform;
    [Setting("Degrees of each swing.", Required = true)] float[] _waveAngles = [35, 85, 115];
    [Setting("Seconds before the guns fire.")] float _startDelay = 1;
    [Setting("Seconds after the last swing.")] float _endDelay = 1;
    [Setting("Degrees a second.")] float _rotationSpeed = 120;
    [Setting("Seconds before each swing.")] float _restTime = 0.5f;
    [Setting("How the beam stands at first, seen from its parent: down the map. It swings about the first axis.")] Vector3 _defaultEuler = new(90, -90, 90);
    [Setting] Calls _onExecuteEvent = new(), _onEndEvent = new(), _onDisposeEvent = new();
    [Setting("None for a beam alone.")] CornerGunManager? _gunManager;

    /// <summary>The side of the first swing; 0 while no gun fires.</summary>
    int _side;

    public override void Dispose()
    {
        // Asked before the base disposes, so that the event runs only for an attack that is cut
        // off.
        if (IsRunning) _onDisposeEvent.Run();
        base.Dispose();
    }

    public override void End()
    {
        _onEndEvent.Run();
        base.End();
    }

    protected override IEnumerator<Wait> Work()
    {
        var euler = _defaultEuler;
        _rotationTransform.LocalRotation = Rotations.FromEuler(euler);
        _onExecuteEvent.Run();
        yield return Wait.StepSeconds(_startDelay);
        StartGuns();
        // Read after the guns start, since the side is 0 until then and the beam would not move.
        // The copy flips with each swing, while _side keeps naming the pair to stop.
        int direction = _side;
        foreach (float angle in _waveAngles)
        {
            yield return Wait.StepSeconds(_restTime);
            // Ends with the first step that reaches the angle, so a swing may run slightly over.
            // Leaving that aside, side 1 takes X from 90 to 125, 40 and 155.
            for (float turned = 0; turned < angle;)
            {
                float step = _rotationSpeed * GameTime.StepLength;
                turned += step;
                euler.X += direction * step;
                _rotationTransform.LocalRotation = Rotations.FromEuler(euler);
                yield return Wait.Step;
            }
            direction = -direction;
        }
        StopGuns();
        yield return Wait.StepSeconds(_endDelay);
    }

    protected override void OnStopped() => StopGuns();

    void StartGuns()
    {
        // Drawn even without guns, as the beam needs it.
        _side = World.Random.Range(0, 2) == 0 ? -1 : 1;
        if (_side < 0) _gunManager?.ActiveShotgun23();
        else _gunManager?.ActiveShotGun14();
    }

    void StopGuns()
    {
        if (_side < 0) _gunManager?.StopShotgun23();
        else if (_side > 0) _gunManager?.StopShotGun14();
        // The routine and OnStopped both come here; with 0 the second call does nothing.
        _side = 0;
    }
}
