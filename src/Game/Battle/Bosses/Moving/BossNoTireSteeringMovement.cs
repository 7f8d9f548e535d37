namespace Drellix.Game.Battle.Bosses;

/// <summary>How a vehicle gets away from an obstacle. HEAD is no escape.</summary>
public enum BossMovementWay { HEAD = 0, HEAD_LEFT = 1, HEAD_RIGHT = 2, BACK = 3, BACK_LEFT = 4, BACK_RIGHT = 5 }

/// <summary>
/// Drives a heavy body: it turns slowly to where its strategy wants to be, and goes along its own heading. Before an obstacle it backs off
/// or drives around.
/// </summary>
public class BossNoTireSteeringMovement : AConditionalAction
{
    [Setting("Its forward axis is the heading.")] protected Transform rotateBody;
    [Setting] Body _rigidbody2D;
    [Setting("Where it wants to be.")] AEnemyMoveStrategy _movementStrategy;
    [Setting] SteeringRaycast _leftRay, _rightRay, _forwardRay, _backwardRay;
    [Setting("It stays inside.")] RectanglePath? _limit;
    [Setting("World units in a physics step.")] float _speed = 0.03f;
    [Setting("Share of the full speed that it gains in a physics step.")] float _accelerate = 0.02f;
    [Setting("Degrees in a physics step.")] protected float _rotationSpeed = 1;
    [Setting("Seconds of an escape.")] float _escapeTime = 1;
    [Setting("Degrees by which it turns away from an obstacle at its side.")] float _escapeAngle = 50;

    BossMovementWay _way;
    Quaternion _facingDirection;
    Vector2 _forward;
    float _speedMultiply, _timer;

    Vector2 Place => _rigidbody2D.Position;

    public override bool IsEndless => !HasStop;

    public override void Init(long id, SignalBus signalBus)
    {
        _movementStrategy.Init();
        _facingDirection = rotateBody.Rotation;
        base.Init(id, signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        if (IsStopped) End();
        else _movementStrategy.OnExecute();
    }

    public override void End()
    {
        _movementStrategy.Clear();
        base.End();
    }

    public override void Dispose()
    {
        _movementStrategy.Clear();
        base.Dispose();
    }

    /// <summary>It starts anew from standing.</summary>
    public void ResetMove()
    {
        _speedMultiply = 0;
        _timer = _escapeTime;
    }

    protected override void Step()
    {
        if (IsStopped) End();
        else if (IsTriggered) Drive();
    }

    /// <param name="direction">Its way, while it drives on.</param>
    /// <param name="wanted">From here to where it wants to be.</param>
    protected virtual void OnDriving(Vector2 direction, Vector2 wanted)
    {
    }

    /// <param name="direction">Its way, also while it backs off.</param>
    protected virtual void OnEscaping(BossMovementWay way, Vector2 direction)
    {
    }

    void Drive()
    {
        var next = _movementStrategy.ComputeNextMovement(GameTime.StepLength);
        if ((next - Place).HasDirection()) _facingDirection = Heading.OfUnit((next - Place).At(0));
        rotateBody.Rotation = Rotations.Toward(rotateBody.Rotation, _facingDirection, _rotationSpeed);
        bool isEscaping = _way != BossMovementWay.HEAD && _timer > 0;
        var place = isEscaping ? Escape() : GoOn(next);
        _rigidbody2D.MoveTo(_limit is null ? place : _limit.Clamp(place));
    }

    Vector2 Escape()
    {
        _timer -= GameTime.StepLength;
        Accelerate();
        bool isAhead = _way is BossMovementWay.HEAD_LEFT or BossMovementWay.HEAD_RIGHT;
        var step = _forward * (_speed * _speedMultiply);
        OnEscaping(_way, _forward);
        if (Watched.IsCollision) _timer = 0;
        if (_timer <= 0) _speedMultiply = 0;
        return isAhead ? Place + step : Place - step;
    }

    /// <summary>Where it might hit something next.</summary>
    SteeringRaycast Watched => _way switch
    {
        BossMovementWay.BACK => _backwardRay,
        BossMovementWay.HEAD_LEFT or BossMovementWay.BACK_LEFT => _leftRay,
        _ => _rightRay,
    };

    Vector2 GoOn(Vector2 next)
    {
        _forward = rotateBody.Forward.Flat();
        if (_rightRay.IsIntersect) return Avoid(_escapeAngle, BossMovementWay.HEAD_LEFT, BossMovementWay.BACK_RIGHT);
        if (_leftRay.IsIntersect) return Avoid(-_escapeAngle, BossMovementWay.HEAD_RIGHT, BossMovementWay.BACK_LEFT);
        if (_forwardRay.IsIntersect) return BeginEscape(BossMovementWay.BACK, -_forward);
        OnDriving(_forward, next - Place);
        Accelerate();
        return Place + _forward * (_speed * _speedMultiply);
    }

    /// <summary>Something stands at one side: it backs off, or goes ahead where it cannot.</summary>
    Vector2 Avoid(float angle, BossMovementWay ahead, BossMovementWay back)
    {
        _forward = _forward.Turned(angle).Normal();
        return _backwardRay.IsIntersect ? BeginEscape(ahead, _forward) : BeginEscape(back, -_forward);
    }

    Vector2 BeginEscape(BossMovementWay way, Vector2 direction)
    {
        _way = way;
        ResetMove();
        return Place + direction * _speed;
    }

    void Accelerate() => _speedMultiply = MathF.Min(1, _speedMultiply + _accelerate);
}
