/*
 * Flies a decoy by hand, step by step: OnEnabled resets the clock and the pose, and OnStep turns
 * _missle toward _direction, moves it along its own nose and gives the bullet back to the pool
 * when _autoReleaseTime is up.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A decoy: it climbs out of its rack, turns aside and is gone. It hurts nobody.</summary>
public sealed class FakeMissle : DrellixBullet
{
    [Setting("What flies.", Required = true)] Transform _missle;
    [Setting("Where it turns to.")] Vector3 _direction = Vector3.UnitX;
    [Setting("Degrees a second.")] float _rotateSpeed = 90;

    float _timer;

    protected override void OnEnabled()
    {
        // A bullet from the pool may fly again; with the old time left in, it would vanish on its
        // first step.
        _timer = 0;
        _missle.LocalPosition = default;
        _missle.Rotation = Rotations.Look(-Vector3.UnitZ, _direction);
    }

    protected override void OnStep()
    {
        _missle.Rotation = Rotations.Toward(_missle.Rotation, Rotations.Look(_direction), _rotateSpeed * GameTime.StepLength);
        // _speed counts as world units a step here, while the turn above is scaled by the step
        // length.
        _missle.Position += _missle.Forward * _speed;
        _timer += GameTime.StepLength;
        if (_timer >= _autoReleaseTime) PoolServices.DeSpawnBullet(this);
    }
}
