namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Runs round the squad near attack range. A point goes round the squad ahead of the unit; another one follows it at the unit's own speed
/// and leads the path agent, so that ways stay short. Where that one meets a wall the unit turns round, or passes inside of it.
/// </summary>
public abstract class ACirclingMoveStrategy : ABaseAgentMoveStrategy
{
    /// <summary>World units by which the second point may lag behind.</summary>
    const float Near = 1;

    /// <summary>Degrees to each side that count as ahead.</summary>
    const float Ahead = 90;

    [Setting("Chance says for each run which way round it goes.")] bool _randomMovingWay;
    [Setting("Goes round clockwise where that is not left to chance.")] bool _clockwise;
    [Setting("Seconds between two steps round the squad.")] float _calculateInterval = 0.1f;
    [Setting("Degrees of a step.")] float _deltaAnglePerInterval = 15;
    [Setting("Least radius, as a share of the attack range.")] float _minRange = 0.5f;
    [Setting("Greatest radius, as a share of the attack range.")] float _maxRange = 1;
    [Setting("Seconds after a step in which a wall also makes the circle smaller.")] float _minTimeToChangeDirection = 0.01f;
    [Inject] readonly PlayerTransform _playerTrans;

    /// <summary>The point on the circle, and the one that follows it and leads the agent.</summary>
    Vector2 _randomPoint, _moveToPoint;

    /// <summary>1 against the clock, -1 with it.</summary>
    int _currentWay;

    /// <summary>Degrees of the point on the circle, as the squad sees it.</summary>
    float _positionAngle;

    /// <summary>Seconds until the next step round the squad.</summary>
    float _coolDownNextPositionTime;

    /// <summary>Seconds for which a wall still makes the circle smaller.</summary>
    float _coolDownChangeDirTime;

    /// <summary>Since the last step round the squad. Until the next one the point lies where the unit is, which may be at the wall.</summary>
    bool _hasTurned;

    protected float _cacheRange;

    protected float Range => _base.GetEnemyRecord().AttackRange;

    Vector2 Squad => _playerTrans.GetPosition.Flat();

    float Bearing => Vectors.SignedAngle(Vector2.UnitX, Here.Flat() - Squad);

    public override void Init()
    {
        _currentWay = _clockwise ? -1 : 1;
        _coolDownNextPositionTime = _calculateInterval;
    }

    public override void OnExecute()
    {
        base.OnExecute();
        _positionAngle = Bearing;
        DrawRange();
        SetPoint(_positionAngle);
        if (_randomMovingWay) DrawWay();
        _moveToPoint = Here.Flat();
        _hasTurned = false;
    }

    protected void DrawRange() => _cacheRange = Range * World.Random.Range(_minRange, _maxRange);

    protected void DrawWay() => _currentWay = World.Random.Range(0, 2) == 0 ? -1 : 1;

    protected Vector2 Circle(float deltaTime)
    {
        _coolDownChangeDirTime -= deltaTime;
        _coolDownNextPositionTime -= deltaTime;
        if (!_hasTurned && FindWallAhead() is { } wall) TurnRound(wall);
        if (Vector2.Distance(_moveToPoint, _randomPoint) > Near) LeadAgent(deltaTime);
        if (_coolDownNextPositionTime <= 0) StepRound();
        return Follow();
    }

    void LeadAgent(float deltaTime)
    {
        _moveToPoint = Vectors.Toward(_moveToPoint, _randomPoint, _base.GetEnemyRecord().MovementSpeed * deltaTime);
        _agent.Destination = _moveToPoint.At(0);
    }

    void StepRound()
    {
        _coolDownNextPositionTime = _calculateInterval;
        _positionAngle += _deltaAnglePerInterval * _currentWay;
        SetPoint(_positionAngle);
        _hasTurned = false;
    }

    void SetPoint(float angle)
    {
        _coolDownChangeDirTime = _minTimeToChangeDirection;
        _randomPoint = Squad + Angles.DirectionFromRight(angle) * _cacheRange;
        if (WallNear(Here.Flat()) is { } wall) PassInside(wall, angle);
    }

    /// <summary>A wall behind the unit makes the circle smaller where that would run through it.</summary>
    void PassInside(Vector2 wall, float angle)
    {
        float wallRange = Vector2.Distance(Squad, wall);
        if (Vector2.Distance(Squad, Here.Flat()) >= wallRange) return;
        if (Vector2.Distance(Squad, _randomPoint) - wallRange <= _base.EnemySize) return;
        _cacheRange = wallRange - _base.EnemySize;
        _randomPoint = Squad + Angles.DirectionFromRight(angle) * _cacheRange;
    }

    /// <summary>One that the unit would touch.</summary>
    Vector2? FindWallAhead()
    {
        if (WallNear(_moveToPoint) is not { } wall) return null;
        var way = wall - _moveToPoint;
        bool isAhead = way.Length() < _base.EnemySize && Vectors.AngleBetween(_randomPoint - _moveToPoint, way) < Ahead;
        return isAhead ? wall : null;
    }

    void TurnRound(Vector2 wall)
    {
        bool isOutside = Vector2.Distance(Squad, wall) > Vector2.Distance(Squad, _moveToPoint);
        if (_coolDownChangeDirTime > 0 && isOutside) _cacheRange -= 2 * _base.EnemySize;
        _cacheRange = Math.Clamp(_cacheRange, _base.EnemySize, Range);
        _currentWay = -_currentWay;
        _hasTurned = true;
        float bearing = Bearing;
        _positionAngle = bearing + _deltaAnglePerInterval * _currentWay;
        SetPoint(bearing);
    }

    Vector2? WallNear(Vector2 place) => World.Paths.Nearest(place.At(0), walkable: false)?.ClosestPoint.Flat();
}

/// <summary>Runs round the squad near attack range without a rest.</summary>
public sealed class AgentCircleMoveAroundStrategy : ACirclingMoveStrategy
{
    [Setting("Seconds after which a circle that a wall made smaller is tried in full again.")] float _deltaResetMaxRange = 3;

    float _resetRangeTimeElapsed;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _resetRangeTimeElapsed -= deltaTime;
        if (_resetRangeTimeElapsed < 0)
        {
            _resetRangeTimeElapsed = _deltaResetMaxRange;
            _cacheRange = Range;
        }
        return Circle(deltaTime);
    }
}

/// <summary>Runs round the squad near attack range, with rests.</summary>
public sealed class StableMoveAroundWithRestTime : ACirclingMoveStrategy
{
    [Setting("Seconds.")] float _restTimeMin = 0.5f;
    [Setting("Seconds.")] float _restTimeMax = 1;
    [Setting("Seconds.")] float _moveTimeMin = 2;
    [Setting("Seconds.")] float _moveTimeMax = 4;
    [Setting("After each rest chance says which way round.")] bool _randomMovingWayOnRest;

    float _moveTimeElapsed, _restTimeElapsed;

    public override void OnExecute()
    {
        base.OnExecute();
        _restTimeElapsed = 0;
        _moveTimeElapsed = World.Random.Range(_moveTimeMin, _moveTimeMax);
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _restTimeElapsed -= deltaTime;
        if (_restTimeElapsed > 0) return Here.Flat();
        ActiveAgent(true);
        _moveTimeElapsed -= deltaTime;
        if (_moveTimeElapsed > 0) return Circle(deltaTime);
        Rest();
        return Here.Flat();
    }

    void Rest()
    {
        _moveTimeElapsed = World.Random.Range(_moveTimeMin, _moveTimeMax);
        _restTimeElapsed = World.Random.Range(_restTimeMin, _restTimeMax);
        DrawRange();
        if (_randomMovingWayOnRest) DrawWay();
        ActiveAgent(false);
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }
}
