/*
 * Fires one beam at a time along a straight line on the ground. SetTarget fixes the start and
 * direction, Shot takes a beam from the pool, and OnStep moves its end until the full length is
 * run, then returns it and releases the target.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Lets a beam run along the ground, from below the drone towards its target and faster and faster.</summary>
public sealed class RogueLaserShoot : ADroneShootStrategy
{
    [Setting("Template of the beam.")] SceneObject _laserBeam;
    [Setting] LockTargetDrone _baseDrone;
    [Setting("Where the beam starts.")] Transform _barrelTrans;
    [Setting("World units that it runs.")] float _laserLengthMove = 9;
    [Setting("World units a second.")] float _laserStartSpeedConfig = 10;
    [Setting("World units a second by which it gets faster in each physics step.")] float _laserAccerlerateConfig = 0.8f;

    RogueLaser? _laser;
    Vector3 _start, _moveDirection;
    float _speed, _way;

    public override bool IsShooting => _laser is not null;

    /// <summary>Right above its target it has no way to go, and rests.</summary>
    public override void SetTarget(Transform? target)
    {
        _start = _barrelTrans.Position.WithZ(0);
        // Fixed here, so a target that moves afterwards is not followed by the running beam.
        _moveDirection = target is null ? Vector3.Zero : (target.Position - _start).WithZ(0).Normal();
    }

    public override void Shot()
    {
        EndLaser();
        if (!_moveDirection.HasDirection()) return;
        _speed = _laserStartSpeedConfig;
        _way = 0;
        _laser = PoolServices.SpawnObject(_laserBeam, _start).Object.Get<RogueLaser>()!;
        _laser.Begin(_start, _moveDirection, _laserLengthMove);
        _laser.Reach(_barrelTrans.Position, _way);
    }

    /// <summary>
    /// Does nothing, so a beam that has begun runs to its end unless the drone is disabled.
    /// </summary>
    public override void StopShoot()
    {
    }

    protected override void OnStep()
    {
        if (_laser is null) return;
        // Added once a step, not scaled by its length: the first step already moves at 10.8.
        _speed += _laserAccerlerateConfig;
        _way += _speed * GameTime.StepLength;
        _laser.Reach(_barrelTrans.Position, _way);
        if (_way < _laserLengthMove) return;
        // The beam goes first, so IsShooting is false by the time the target is released.
        EndLaser();
        _baseDrone.ReleaseTarget();
    }

    protected override void OnDisabled() => EndLaser();

    void EndLaser()
    {
        if (_laser is not null) PoolServices.DeSpawnObject(_laser.Object);
        _laser = null;
    }
}
