/*
 * Stops the flame first, then turns the mounts until the time is up, whether or not they have
 * arrived; 180 degrees a second for one second are enough for a half turn.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts a flame out and turns all mounts back.</summary>
public sealed class Boss2ResetRotationAction : ARoutineAction
{
    [Setting(Required = true)] Transform[] _rigs = [];
    [Setting("Seconds.")] float _takeTime = 1;
    [Setting("Degrees a second.")] float _rotateSpeed = 180;
    [Setting("The way in which the mounts look at the end.")] Vector3 _originDirection = -Vector3.UnitY;
    [Setting] FlameStream _stream;

    protected override IEnumerator<Wait> Work()
    {
        _stream.StopShoot();
        for (float left = _takeTime; left > 0; left -= GameTime.StepLength)
        {
            // The goal is taken anew from the place of the mount in each step, so that the
            // direction stays right while the mount moves.
            foreach (var rig in _rigs) Heading.TurnTo(rig, rig.Position + _originDirection, _rotateSpeed);
            yield return Wait.Step;
        }
    }
}
