namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Comes after the squad, or sails to a goal, as a ship does: it gets up speed only while its bow points there, and stops before the shore. How
/// fast it turns is up to whoever drives it.
/// </summary>
public sealed class BossShipFollowStrategy : AStraightMoveStrategy
{
    const float Near = 0.01f;

    [Setting("Its forward axis is the way.", Required = true)] Transform _moveBody;
    [Setting("Feels for the shore.")] SteeringRaycast _forwardRay;
    [Setting("It sails there; left out, to the squad.")] Transform? _goal;
    [Setting("Degrees by which the bow may miss its goal.")] float _acceptableAngle = 10;
    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 0.3f;
    [Setting("Factor on it while the ship turns.")] float _minSpeedMultiply = 0.1f;
    [Setting("World units a second that it gains in a physics step; it loses twice as much.")] float _accelerate = 0.3f;
    [Inject] readonly PlayerTransform _playerTransform;

    float _actualSpeed;

    Vector2 Way => ((_goal?.Position ?? _playerTransform.GetPosition) - _moveBody.Position).Flat();

    public override void OnExecute() => _actualSpeed = 0;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_forwardRay.IsIntersect)
        {
            _actualSpeed = 0;
            return Stand();
        }
        var ahead = _moveBody.Forward.Flat();
        _actualSpeed = Vectors.AngleBetween(ahead, Way) > _acceptableAngle
            ? MathF.Max(_actualSpeed - 2 * _accelerate, TableSpeed * _minSpeedMultiply)
            : MathF.Min(_actualSpeed + _accelerate, TableSpeed * _speedMultiply);
        return Go(ahead * (_actualSpeed * deltaTime), AEnemyAnimator.MOVE_VALUE_WALK);
    }

    public override Quaternion ComputeNextRotation(float deltaTime) =>
        Way.Length() < Near ? _moveBody.Rotation : Heading.OfUnit(Way.At(0));
}
