/*
 * Opens the cabins for beams or for flames, waits for the doors, then fires and turns the rigs for
 * a set time. Each run draws its weapon anew, and the draw also chooses the turning speed. Work
 * gives back control at each wait, and OnStopped shuts the cabins down.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Opens the cabins and lets their guns turn while they fire: two with beams, or all four with flames.</summary>
public sealed class Boss80RandomCabinShoot : ARoutineAction
{
    [Setting] CabinManager _cabinManager;
    [Setting("Seconds from the opening doors to the first shot.")] float _waitActiveTime = 1;
    [Setting("What turns.", Required = true)] Transform[] _rotateRig = [];
    [Setting("The own axis of these parts.")] RotationAxis _rotationAxis = RotationAxis.Y;
    [Setting("Degrees a second with beams.")] float _laserRotateSpeed = 90;
    [Setting("Degrees a second with flames.")] float _flameRotateSpeed = 112.5f;
    [Setting("Seconds of fire.")] float _endTime = 5;

    /// <summary>Degrees. The next run goes on from there.</summary>
    float _angle;

    protected override IEnumerator<Wait> Work()
    {
        // The draw is 0 to 99, so the chance counts in percent: 30 would give beams on 0 to 29.
        bool isLaser = World.Random.Range(0, 100) < CabinManager.LaserChance;
        if (isLaser) _cabinManager.ActiveSideLaser();
        else _cabinManager.ActiveFourFlame();
        yield return Wait.StepSeconds(_waitActiveTime);

        _cabinManager.ShootAll();
        float speed = isLaser ? _laserRotateSpeed : _flameRotateSpeed;
        for (float left = _endTime; left > 0; left -= GameTime.StepLength)
        {
            // At 90 degrees a second, a step of 0.02 seconds would add 1.8 degrees. The angle is
            // kept within one turn because it carries over between runs.
            _angle = Angles.To360(_angle + speed * GameTime.StepLength);
            foreach (var rig in _rotateRig) rig.LocalRotation = Rotations.About(_rotationAxis.Direction(), _angle);
            yield return Wait.Step;
        }
    }

    protected override void OnStopped() => _cabinManager.DeActiveAll();
}
