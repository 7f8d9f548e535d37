namespace Drellix.Game.Battle.Strategies;

/// <summary>Leads a unit straight, without a path agent.</summary>
public abstract class BehaviourBaseMoveStrategy : AEnemyMoveStrategy
{
    protected const float NearSquared = 0.1f;

    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 1;
    [Setting] protected BaseEnemy _base;
    [Setting] protected AEnemyAnimator? _animator;

    protected Vector2 _currentVelocity = -Vector2.UnitY;
    float _moveSpeed;

    protected Vector2 Here => _base.Transform.Position.Flat();

    public override void OnExecute() => _moveSpeed = _base.GetEnemyRecord().MovementSpeed * _speedMultiply;

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_currentVelocity.At(0));

    public override void Clear() => _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);

    protected Vector2 Go(Vector2 goal, int gait)
    {
        _animator?.SetMovement(gait);
        return Here.At(0).MoveTowards(goal.At(0), _moveSpeed * GameTime.StepLength).Flat();
    }
}

/// <summary>Runs after the target, and looks where it is every few steps.</summary>
public sealed class BehaviourFollowPlayer : BehaviourBaseMoveStrategy
{
    [Setting("Physics steps between two looks.")] int _framePerCalculate = 30;
    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector2 _currentDestination;
    int _frameCount;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _frameCount--;
        if (_frameCount <= 0)
        {
            _frameCount = _framePerCalculate;
            _currentDestination = _enemyTarget.GetCurrentTargetPosition().Flat();
            _currentVelocity = _currentDestination - Here;
        }
        return Go(_currentDestination, AEnemyAnimator.MOVE_VALUE_RUN);
    }
}

/// <summary>Runs to where the target was at the start.</summary>
public sealed class BehaviourGoToLastSeenPosition : BehaviourBaseMoveStrategy
{
    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector2 _cacheTarget;

    public override bool IsMoving => Vector2.DistanceSquared(Here, _cacheTarget) >= NearSquared;

    public override void OnExecute()
    {
        base.OnExecute();
        _cacheTarget = _enemyTarget.GetCurrentTargetPosition().Flat();
        _currentVelocity = _cacheTarget - Here;
    }

    public override Vector2 ComputeNextMovement(float deltaTime) => Go(_cacheTarget, AEnemyAnimator.MOVE_VALUE_RUN);
}

/// <summary>Strolls around its post, with rests.</summary>
public sealed class BehaviourMoveRandomAround : BehaviourBaseMoveStrategy
{
    /// <summary>Seconds that a rest after a walk is longer, by which <see cref="IsMoving"/> tells the walk.</summary>
    const float Margin = 0.01f;

    [Setting("World units.")] float _moveRandomRange = 5;
    [Setting("Seconds.")] float _minRestTime = 1;
    [Setting("Seconds.")] float _maxRestTime = 3;

    Vector2 _post, _currentDestination;
    float _restTime, _countRestTime;

    public override bool IsMoving => _countRestTime >= _restTime;

    public override void OnExecute()
    {
        base.OnExecute();
        _post = Here;
        _countRestTime = _restTime;
        ChooseDestination();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (Vector2.DistanceSquared(Here, _currentDestination) < NearSquared)
        {
            _countRestTime -= deltaTime;
            if (_countRestTime > 0)
            {
                _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
                return Here;
            }
            ChooseDestination();
            _countRestTime = _restTime + Margin;
        }
        return Go(_currentDestination, AEnemyAnimator.MOVE_VALUE_WALK);
    }

    void ChooseDestination()
    {
        _restTime = World.Random.Range(_minRestTime, _maxRestTime);
        _currentDestination = _post + World.Random.InDisc() * _moveRandomRange;
        _currentVelocity = _currentDestination - Here;
    }
}

/// <summary>Stands still.</summary>
public sealed class BehaviourStanding : AEnemyMoveStrategy
{
    [Setting] BaseEnemy _base;
    [Setting("Keeps its heading.", Required = true)] Transform _rotateBody;

    public override Vector2 ComputeNextMovement(float deltaTime) => _base.Transform.Position.Flat();

    public override Quaternion ComputeNextRotation(float deltaTime) => _rotateBody.Rotation;
}
