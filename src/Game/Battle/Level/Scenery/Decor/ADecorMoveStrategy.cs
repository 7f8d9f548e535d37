namespace Drellix.Game.Battle.Level;

/// <summary>A way of an animal or a bystander. It looks to where it goes, and keeps looking there at rest.</summary>
public abstract class ADecorMoveStrategy : AEnemyMoveStrategy
{
    /// <summary>Squared world units from a goal that count as there.</summary>
    const float Near = 0.1f;

    [Setting("World units a second.")] protected float _speed = 2;
    [Setting("What moves.")] protected Transform _moveTransform;
    [Setting] protected DecorAnimator? _animator;

    Vector2 _way = -Vector2.UnitY;
    bool _isMoving = true;

    public override bool IsMoving => _isMoving;

    protected Vector2 Here => _moveTransform.Position.Flat();

    public override void OnExecute() => _isMoving = true;

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_way.At(0));

    protected static bool IsNear(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Near;

    protected Vector2 Go(Vector2 next, int gait)
    {
        _animator?.SetMovement(gait);
        if ((next - Here).HasDirection()) _way = next - Here;
        return next;
    }

    protected Vector2 GoTowards(Vector2 goal, float deltaTime)
    {
        var way = goal - Here;
        float length = way.Length(), step = _speed * deltaTime;
        return Go(length <= step ? goal : Here + way / length * step, DecorAnimator.MOVE_VALUE_RUN);
    }

    protected void Arrive()
    {
        _isMoving = false;
        _animator?.SetMovement(DecorAnimator.MOVE_VALUE_IDLE);
    }
}

/// <summary>Goes to the next place of an area and is there.</summary>
public sealed class DecorMoveToAreaStrategy : ADecorMoveStrategy
{
    [Setting] ACustomMoveArea _area;

    Vector2 _goal;

    public override void OnExecute()
    {
        base.OnExecute();
        _goal = _area.GetRandomPosition().Flat();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!IsNear(Here, _goal)) return GoTowards(_goal, deltaTime);
        Arrive();
        return Here;
    }
}

/// <summary>Wanders about in an area for ever, and rests between two ways.</summary>
public sealed class DecorRandomAreaMoveStrategy : ADecorMoveStrategy
{
    [Setting] MoveArea _area;
    [Setting("Seconds.")] float _minRestTime = 1;
    [Setting("Seconds.")] float _maxRestTime = 4;

    Vector2 _goal;
    float _rest;

    public override void OnExecute()
    {
        base.OnExecute();
        Choose();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!IsNear(Here, _goal)) return GoTowards(_goal, deltaTime);
        _animator?.SetMovement(DecorAnimator.MOVE_VALUE_IDLE);
        _rest -= deltaTime;
        if (_rest <= 0) Choose();
        return Here;
    }

    void Choose()
    {
        _goal = _area.GetRandomPosition().Flat();
        _rest = World.LooksRandom.Range(_minRestTime, _maxRestTime);
    }
}

/// <summary>
/// Follows a curve, and waits a little for whoever is in its way. What stopped it on the way goes on from there; at the end of an open
/// curve the next way leads back.
/// </summary>
public sealed class DecorMoveBezierCurveStrategy : ADecorMoveStrategy
{
    /// <summary>World units that it looks ahead.</summary>
    const float Sight = 5;

    [Setting] PathCurve _curve;
    [Setting("It looks whether somebody is in its way.")] bool _checkRaycastToStop;
    [Setting("Factor on its speed behind somebody.")] float _slowSpeedRatio = 0.2f;

    float _share;
    bool _isBack;

    public override void OnExecute()
    {
        base.OnExecute();
        if (_share < 1) return;
        _share = 0;
        _isBack = !_isBack && !_curve.Closed;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_share >= 1)
        {
            Arrive();
            return Here;
        }
        float speed = _checkRaycastToStop && IsSomebodyAhead() ? _speed * _slowSpeedRatio : _speed;
        _share = MathF.Min(1, _share + speed * deltaTime / _curve.Length);
        return Go(PlaceAt(_share), DecorAnimator.MOVE_VALUE_WALK);
    }

    Vector2 PlaceAt(float share) => _curve.AtQuadratic(_isBack ? 1 - share : share).Flat();

    bool IsSomebodyAhead()
    {
        var ahead = (PlaceAt(MathF.Min(1, _share + 0.01f)) - Here).Normal();
        return World.Physics.Ray(Here, ahead, Sight, (1 << Layers.Player) | (1 << Layers.Enemy), out _);
    }
}

/// <summary>Takes off and flies along a path that begins wherever it is.</summary>
public sealed class FlyWithPathStrategy : ADecorMoveStrategy
{
    [Setting] PathCurve _path;
    [Setting("World units above the ground at which it flies.")] float _height = 5;

    Vector2 _start;
    float _share;

    public override void OnExecute()
    {
        base.OnExecute();
        _share = 0;
        _start = Here;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _share += _speed * deltaTime / _path.Length;
        if (_share >= 1) Arrive();
        _moveTransform.Position = _moveTransform.Position.WithZ(-_height * MathF.Min(1, _share * 4));
        // The path may hang on whoever flies and come along, so only its shape counts.
        var way = _path.At(MathF.Min(1, _share)) - _path.At(0);
        return Go(_start + way.Flat(), DecorAnimator.MOVE_VALUE_FLY);
    }
}

/// <summary>The points of a list in turn, over and over.</summary>
public sealed class SequencePointArea : ACustomMoveArea
{
    [Setting(Required = true)] Transform[] _points = [];

    int _index;

    public override Vector3 GetRandomPosition()
    {
        var place = _points[_index].Position;
        _index = (_index + 1) % _points.Length;
        return place;
    }
}
