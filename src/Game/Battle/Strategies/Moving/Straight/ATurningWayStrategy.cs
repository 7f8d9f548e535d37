/*
 * Moves a unit along straight legs whose direction changes by a fixed angle at fixed intervals.
 * OnExecute takes the angle towards the squad and draws a side for the run; ComputeNextMovement
 * counts down and turns the angle to that side. The countdown is set in Init and runs on across
 * runs.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Begins at the squad and turns its way in steps, so that it runs in circles.</summary>
public abstract class ATurningWayStrategy : AStraightMoveStrategy
{
    [Setting("Seconds between two turns.")] float _calculateInterval = 0.5f;
    [Setting("Degrees of a turn.")] float _deltaAnglePerInterval = 15;
    [Inject] readonly PlayerTransform _playerTrans;

    Vector2 _way;
    float _coolDownNextPositionTime, _positionAngle;
    int _currentWay;

    public override void Init() => _coolDownNextPositionTime = _calculateInterval;

    public override void OnExecute()
    {
        _positionAngle = Vectors.AngleBetween(Vector2.UnitX, _playerTrans.GetPosition.Flat() - Here);
        _currentWay = World.Random.Range(0, 2) == 0 ? -1 : 1;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _coolDownNextPositionTime -= deltaTime;
        if (_coolDownNextPositionTime <= 0)
        {
            _coolDownNextPositionTime = _calculateInterval;
            // With 15 degrees every 0.5 seconds, a full circle takes 24 turns, or 12 seconds.
            _positionAngle += _deltaAnglePerInterval * _currentWay;
            _way = Angles.DirectionFromRight(_positionAngle);
        }
        return Go(_way * (TableSpeed * deltaTime));
    }
}

public sealed class CricleMoveAroundStrategy : ATurningWayStrategy;

public sealed class TraceCircleMoveStrategy : ATurningWayStrategy;
