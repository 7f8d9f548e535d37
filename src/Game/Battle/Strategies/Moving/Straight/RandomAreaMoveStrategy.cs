namespace Drellix.Game.Battle.Strategies;

/// <summary>Wanders in its area, with rests. It stops short of the squad.</summary>
public class RandomAreaMoveStrategy : AStraightMoveStrategy
{
    const float NearSquared = 0.1f;

    /// <summary>Seconds without getting nearer after which a place counts as out of reach.</summary>
    const float Patience = 0.6f;

    /// <summary>World units between the unit's edge and the squad's.</summary>
    const float Gap = 1.5f;

    /// <summary>World units from a place that is not free to one that is.</summary>
    const float FarthestDetour = 6;

    /// <summary>Places that are tried for one with a free way.</summary>
    const int Tries = 100;

    /// <summary>World units of a way that is worth its noise, for who looks for a free one.</summary>
    const float ShortestWay = 3;

    [Setting] MoveArea area;
    [Setting("Seconds.")] float _minRestTime;
    [Setting("Seconds.")] float _maxRestTime;
    [Setting("World units to both sides of its way that are free of walls; 0 for any way.")] float _freeWay;
    [Inject] readonly PlayerTransform _playerTrans;

    Vector2 _currentDestination;
    float _countRestTime, _nearest, _waited;

    public override void OnExecute() => SetNextDestination();

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (IsThere(deltaTime))
        {
            OnRest();
            _countRestTime -= deltaTime;
            if (_countRestTime > 0) return Stand();
            SetNextDestination();
        }
        else OnMove();
        return Go(Vectors.Toward(Here, _currentDestination, TableSpeed * deltaTime) - Here, AEnemyAnimator.MOVE_VALUE_WALK);
    }

    /// <summary>In each step of a way.</summary>
    protected virtual void OnMove()
    {
    }

    /// <summary>In each step of a rest.</summary>
    protected virtual void OnRest()
    {
    }

    bool IsThere(float deltaTime)
    {
        float distance = Vector2.DistanceSquared(Here, _currentDestination);
        if (distance < NearSquared || _waited >= Patience || IsSquadAhead()) return true;
        _waited = distance < _nearest ? 0 : _waited + deltaTime;
        _nearest = MathF.Min(_nearest, distance);
        return false;
    }

    bool IsSquadAhead()
    {
        var way = _playerTrans.GetPosition.Flat() - Here;
        if (way.Length() >= _base.EnemySize + GameServices.HalfPlayerSize + Gap) return false;
        return Vector2.Dot(way, _currentDestination - Here) > 0;
    }

    void SetNextDestination()
    {
        _waited = 0;
        _nearest = float.PositiveInfinity;
        _countRestTime = World.Random.Range(_minRestTime, _maxRestTime);
        var place = _freeWay > 0 ? FindFreeWay() : area.GetRandomPosition();
        // The arena of a boss lies beyond the paths of its level.
        var free = World.Paths.Nearest(place)?.ClosestPoint ?? place;
        _currentDestination = (Vector3.Distance(free, place) < FarthestDetour ? free : place).Flat();
    }

    /// <summary>Any place, if there is none.</summary>
    Vector3 FindFreeWay()
    {
        var place = area.GetRandomPosition();
        for (int i = 0; i < Tries && !IsWayFree(place.Flat() - Here); i++) place = area.GetRandomPosition();
        return place;
    }

    bool IsWayFree(Vector2 way) =>
        way.Length() >= ShortestWay && !World.Physics.CircleCast(Here, _freeWay, way, way.Length(), 1 << Layers.Obstacle, out _, triggers: false);
}

/// <summary>Wanders in its area, with rests, and tells when it drives off and when it stops.</summary>
public class TankMoveWithSoundStrategy : RandomAreaMoveStrategy
{
    [Setting] Calls _onStartMove = new();
    [Setting] Calls _onStartRest = new();

    bool _startMove;

    protected override void OnMove()
    {
        if (!_startMove) _onStartMove.Run();
        _startMove = true;
    }

    protected override void OnRest()
    {
        if (_startMove) _onStartRest.Run();
        _startMove = false;
    }
}
