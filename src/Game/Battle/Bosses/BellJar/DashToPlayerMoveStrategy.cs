/*
 * Chases the squad by moving its goal and turning its facing there by a limited angle in each
 * step. Aim does both, also during the wait on the lane; once the lock-on time is over the goal
 * stays, but the turning goes on. Speed reads the same goal, so a body that is off course slows
 * down until it points there again.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs to the squad in a curve, slower while it turns.</summary>
public sealed class DashToPlayerMoveStrategy : ADashMoveStrategy
{
    /// <summary>Degrees below which it runs at full speed.</summary>
    const float Straight = 10;

    [Setting("World units a second while it turns.")] float _turnMovementSpeed = 5;
    [Setting("Degrees in a physics step.")] float _turnAngleSpeed = 5;
    [Setting("Seconds from its start, lane included, for which it follows the squad; 0 or less for always.")] float _delayLockOnPosition = -1;
    [Setting("The square of the world units at which it has arrived.")] float _threshHoldDistance = 1;
    [Inject] readonly PlayerTransform _playerTransform;

    float _counterLockOn;

    protected override float Speed => Vectors.AngleBetween(Ahead, Goal - Here) < Straight ? _movementSpeed : _turnMovementSpeed;

    /// <summary>
    /// Both sides are squares: a setting of 4 means two world units.
    /// </summary>
    protected override bool HasArrived => Vector2.DistanceSquared(Here, Goal) < _threshHoldDistance;

    public override void OnExecute()
    {
        base.OnExecute();
        _counterLockOn = 0;
        GoTo(_playerTransform.GetPosition.Flat());
    }

    protected override void Aim(float deltaTime)
    {
        if (_delayLockOnPosition <= 0 || _counterLockOn < _delayLockOnPosition) GoTo(_playerTransform.GetPosition.Flat());
        _counterLockOn += deltaTime;
        var way = Goal - Here;
        // On the goal itself there is no direction, and the facing stays.
        if (way.HasDirection()) _facing = Rotations.Toward(_facing, Heading.OfUnit(way.At(0)), _turnAngleSpeed);
    }
}
