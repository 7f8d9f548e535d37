/*
 * Moves the camera to a new angle, opening, shift and distance once the level state turns to
 * FacingBoss. After a delay, a routine blends all of them by the same share, one physics step at a
 * time.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Looks more steeply down on an arena as its fight comes near, so that all of it is seen.</summary>
public sealed class CameraTransition : Component
{
    [Setting("Degrees before.")] Vector3 _currentEuler = new(-26, 0, 0);
    [Setting("Degrees after.")] Vector3 _targetEuler = new(-10, 0, 0);
    [Setting("Upright opening angle in degrees.")] float _targetFov = 41;
    [Setting("From the squad to the camera. Its own x stays.")] Vector3 _targetOffset = new(0, -9.5f, -46);
    [Setting("Canvas units by which all lies higher in the picture after.")] float _raise;
    [Setting("Seconds from the gate to its start.")] float _transitDelay = 2;
    [Setting("Seconds.")] float _transitTime = 2;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) StartRoutine(Move());
    }

    IEnumerator<Wait> Move()
    {
        yield return Wait.Seconds(_transitDelay);
        // Looked up after the delay; without a follower or a main camera nothing moves.
        if (World.Scenes.FindFirst<CameraFollow>() is not { } follow || World.Scenery.Cameras.Main is not { } camera) yield break;
        float fov = camera.FieldOfView;
        var offset = follow.Offset;
        var targetOffset = _targetOffset with { X = offset.X };
        // Runs one step past the end, so the last pass has a share of 1 and lands on the targets
        // even if the time is no multiple of a step.
        for (float time = GameTime.StepLength; time < _transitTime + GameTime.StepLength; time += GameTime.StepLength)
        {
            float share = MathF.Min(1, time / _transitTime);
            // Starts from the setting, not from the camera's present angle, so the two must agree
            // or the view jumps.
            follow.Transform.LocalEuler = Vector3.Lerp(_currentEuler, _targetEuler, share);
            camera.FieldOfView = float.Lerp(fov, _targetFov, share);
            camera.Shift = camera.Shift with { Y = _raise * share };
            follow.Offset = Vector3.Lerp(offset, targetOffset, share);
            follow.RecalculateInCurrentBound();
            yield return Wait.Step;
        }
    }
}
