namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Follows its route from end to end, at an even speed, and tells the mission how far it has come.</summary>
public sealed class InterceptBezierMoveStrategy : AEnemyMoveStrategy, IChecked
{
    [Setting("The route.")] PathCurve _curve;
    [Setting("World units a second.")] float _speed = 5;
    [Inject] readonly SignalBus _signalBus;

    readonly InterceptProgressSignal _progressSignal = new();

    /// <summary>Share of the route: in a physics step, and so far.</summary>
    float _stepTime, _timer;

    Vector3 _nextPosition, _currentPosition;
    Quaternion _quat = Quaternion.Identity;

    public override bool IsMoving => _timer <= 1;

    Vector3 PlaceOnRoute => _curve.At(_curve.ShareAt(_timer * _curve.Length));

    public IEnumerable<string> Check()
    {
        if (_speed <= 0) yield return $"speed is {_speed}; it would never come.";
    }

    /// <summary>Whoever was stopped on the way goes on from there.</summary>
    public override void OnExecute()
    {
        _stepTime = GameTime.StepLength * _speed / _curve.Length;
        if (!IsMoving) _timer = 0;
        _nextPosition = PlaceOnRoute;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!IsMoving) return _nextPosition.Flat();
        _currentPosition = _nextPosition;
        _timer += _stepTime;
        _nextPosition = PlaceOnRoute;
        _progressSignal.progress = _timer;
        _signalBus.Fire(_progressSignal);
        return _nextPosition.Flat();
    }

    public override Quaternion ComputeNextRotation(float deltaTime)
    {
        var way = _nextPosition - _currentPosition;
        if (way.HasDirection()) _quat = Heading.OfUnit(way);
        return _quat;
    }
}
