namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// What the body of a hostile unit does, such as keeping at attack range; the gun is the matter of an
/// <see cref="AAimStrategy"/>. The brain calls it in this order: <see cref="Init"/> once, <see cref="OnExecute"/>,
/// <see cref="OnStartAggro"/>, then <see cref="AimUpdate"/> in each physics step with <see cref="OnStartAim"/> and
/// <see cref="OnFinishedShot"/> around each shot, <see cref="OnStopAggro"/>, and at last <see cref="OnDispose"/>.
/// </summary>
[Partner]
public abstract class AAimBehaviour : Component
{
    [Setting] protected BaseEnemy _baseEnemy;
    [Setting("Turns to where the unit goes.", Required = true)] protected Transform _rotateBody;
    [Setting] protected PathAgent _agent;
    [Setting] protected AEnemyAnimator _animator;
    [Setting] protected Body _rigidbody2D;
    [Setting("Degrees a second.")] protected float _rotationSpeed = 360;
    [Setting("Seconds between two looks for a better place.")] protected float _updateDestinationInterval = 0.25f;
    [Inject] protected readonly IEnemyTarget _enemyTarget;

    /// <summary>World units, to the target's edge.</summary>
    protected float _attackRange;

    protected Vector3 TargetPosition => _enemyTarget.GetCurrentTargetPosition();

    public virtual void Init(float attackRange)
    {
        _agent.MovesObject = false;
        _agent.TurnsObject = false;
        UpdateAttackRange(attackRange);
    }

    public void UpdateAttackRange(float newAttackRange) => _attackRange = newAttackRange;

    public virtual void OnExecute()
    {
        var here = _baseEnemy.Transform.Position;
        _agent.MaxSpeed = _baseEnemy.GetEnemyRecord().MovementSpeed;
        _agent.Destination = here;
        _agent.Teleport(here);
    }

    public abstract void OnStartAggro();

    public abstract void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange);

    public virtual void OnStartAim()
    {
    }

    public virtual void OnFinishedShot()
    {
    }

    public abstract void OnStopAggro();

    public virtual void OnDispose() => Clear();

    protected virtual void Clear()
    {
        ActiveAgent(false);
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    protected virtual void ActiveAgent(bool active) => _agent.CanMove = active;

    protected virtual void Standing()
    {
        _agent.Destination = _baseEnemy.Transform.Position;
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    protected virtual void SetAgentDestination(Vector3 position)
    {
        if (_baseEnemy.AggroType != AggroType.HoldPosition) _agent.GoTo(position);
    }
}
