/*
 * Turns a rig from a start angle to an end angle and launches pooled missiles from its tubes on
 * the way. Work drives both: each physics step first poses the rig, then lets FireInTime decide
 * whether a shot is due, so a missile leaves from where its tube stands in that step. The shot
 * counter picks tube and template and is not reset by Work, so a later run goes on in the same
 * series. OnStopped puts the rig back to the rotation that Work remembered.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns once around itself while missiles leave ahead of its tubes. Each tenth one is another.</summary>
public sealed class Boss55ChangePhaseAction : ARoutineAction, IChecked
{
    const string Sound = "helicopter_missile";
    const int SpecialEach = 10;

    [Setting("Template of the missiles, which fly a curve.", Required = true)] SceneObject _bulletPrefab;
    [Setting("Template of each tenth one.", Required = true)] SceneObject _specialBulletPrefab;
    [Setting("The tubes, in turn.", Required = true)] Transform[] _missileSlots = [];
    [Setting("At a tube that fires.", PlaysOnce = true)] SceneObject? _fireEffect;
    [Setting("The missiles land inside it.")] RectanglePath _rectanglePath;
    [Setting("What turns.", Required = true)] Transform _rotateRig;
    [Setting("Its own axis.")] RotationAxis _rotatetionAxis = RotationAxis.Y;
    [Setting("Degrees a second.")] float _rotateSpeed = 90;
    [Setting("Degrees.")] float _startEuler, _endEuler = 360;
    [Setting("World units from a tube.")] float _minRandomDistance = 4;
    [Setting("Degrees beside the way of a tube, at least and at most.")] Vector2 _randomAngle = new(-30, 30);
    [Setting("Seconds from one missile to the next.")] float _delayBetween = 0.2f;
    [Setting("World units of the control point above the ground.")] float _height = 20;
    [Setting("With each missile.")] Calls _onFireMissile = new();

    Quaternion _rest;
    int _shotTimes;
    float _fireTimer;

    public IEnumerable<string> Check()
    {
        foreach (var missile in new[] { _bulletPrefab, _specialBulletPrefab })
            if (missile.Get<IBezierBullet>() is null) yield return $"\"{missile.Name}\" is no missile that flies a curve.";
    }

    protected override IEnumerator<Wait> Work()
    {
        _rest = _rotateRig.LocalRotation;
        _fireTimer = 0;
        var axis = _rotatetionAxis.Direction();
        // The speed must be above zero for the loop to end; 360 degrees at 90 a second take about
        // four seconds.
        for (float angle = _startEuler; angle < _endEuler; angle += _rotateSpeed * GameTime.StepLength)
        {
            // Built from the rest rotation each time, not from the last pose, so rounding errors
            // do not add up.
            _rotateRig.LocalRotation = _rest * Rotations.About(axis, angle);
            FireInTime();
            yield return Wait.Step;
        }
    }

    protected override void OnStopped() => _rotateRig.LocalRotation = _rest;

    void FireInTime()
    {
        _fireTimer -= GameTime.StepLength;
        if (_fireTimer > 0) return;
        // The timer begins at zero, so the first step fires at once. Later gaps are whole steps,
        // as what runs over is dropped.
        _fireTimer = _delayBetween;
        var slot = _missileSlots[_shotTimes % _missileSlots.Length];
        // The count is still that of earlier shots, so shots 0, 10 and 20 are the special ones.
        var missile = _shotTimes % SpecialEach == 0 ? _specialBulletPrefab : _bulletPrefab;
        _shotTimes++;
        var goal = GoalOf(slot);
        // Up is negative Z: the control point lies halfway to the goal and is lifted by
        // subtracting the height.
        PoolServices.SpawnBezierBullet(missile, slot.Position)?.Shoot(0, [slot.Position, (slot.Position + goal) / 2 - Vector3.UnitZ * _height, goal]);
        if (_fireEffect is not null) PoolServices.SpawnEffect(_fireEffect, slot.Position, slot.Rotation);
        AudioManager.Play2DSfx(Sound);
        _onFireMissile.Run();
    }

    Vector3 GoalOf(Transform slot)
    {
        Vector2 from = slot.Position.Flat(), ahead = slot.Forward.Flat().Normal();
        // The reach is measured straight ahead of the tube, before the random angle turns the way.
        float farthest = Vector2.Distance(from, _rectanglePath.GetIntersectionPoint(from, from + ahead).Flat());
        var way = ahead.Turned(World.Random.Range(_randomAngle.X, _randomAngle.Y));
        return (from + way * World.Random.Range(_minRandomDistance, farthest)).At(0);
    }
}
