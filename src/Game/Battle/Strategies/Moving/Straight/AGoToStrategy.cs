namespace Drellix.Game.Battle.Strategies;

/// <summary>Travels straight to a place. Meanwhile nobody may be able to aim at the unit.</summary>
public abstract class AGoToStrategy : AStraightMoveStrategy
{
    const float Near = 0.1f;

    [Setting] Transform _target;
    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 1;
    [Setting("A turret that swings back to its rest on the way.")] Transform? _aimBody;
    [Setting("Degrees a second of the turret.")] float _rotateSpeed = 180;
    [Setting("Nobody can aim at it on the way.")] bool _untargetable;
    [Inject] readonly SignalBus _signalBus;

    readonly EnemyUntargetableSignal _untargetableSignal = new();
    Quaternion _originRotation;
    bool _isMoving;

    public Transform Target { get => _target; set => _target = value; }

    public override bool IsMoving => _isMoving;

    protected virtual Vector3 Goal => _target.Position;

    public override void Init()
    {
        if (_aimBody is not null) _originRotation = _aimBody.LocalRotation;
    }

    public override void OnExecute()
    {
        _isMoving = true;
        SetTargetable(false);
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_aimBody is not null) _aimBody.LocalRotation = Rotations.Toward(_aimBody.LocalRotation, _originRotation, _rotateSpeed * deltaTime);
        var goal = Goal.Flat();
        if (Vector2.Distance(Here, goal) >= Near) return Go(Vectors.Toward(Here, goal, TableSpeed * _speedMultiply * deltaTime) - Here);
        _isMoving = IsArriving();
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        return goal;
    }

    public override void Clear()
    {
        base.Clear();
        SetTargetable(true);
    }

    /// <returns>Something is still to be done at the goal.</returns>
    protected virtual bool IsArriving() => false;

    void SetTargetable(bool isTargetable)
    {
        if (!_untargetable) return;
        _untargetableSignal.baseEnemy = _base;
        _untargetableSignal.targetable = isTargetable;
        _signalBus.Fire(_untargetableSignal);
    }
}

/// <summary>To the place, wherever it goes.</summary>
public sealed class MoveToPointStrategy : AGoToStrategy;

/// <summary>To where the place was at first.</summary>
public sealed class MoveToConstPointStrategy : AGoToStrategy
{
    Vector3 _goal;

    protected override Vector3 Goal => _goal;

    public override void Init()
    {
        base.Init();
        _goal = Target.Position;
    }
}

/// <summary>To the place, and then turns to where that looks.</summary>
public sealed class MoveToTransformStrategy : AGoToStrategy
{
    protected override bool IsArriving()
    {
        _direction = Target.Forward.Flat();
        return !Rotations.AreNear(_base.RotateBody.Rotation, Heading.OfUnit(Target.Forward));
    }
}

/// <summary>Takes only a part of the unit to the place, such as a turret on rails.</summary>
public sealed class MoveBodyToPointStrategy : AGoToStrategy
{
    [Setting] Transform _bodyToMove;

    protected override Vector2 Here => _bodyToMove.Position.Flat();

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _bodyToMove.Position = base.ComputeNextMovement(deltaTime).At(_bodyToMove.Position.Z);
        return _base.Transform.Position.Flat();
    }
}
