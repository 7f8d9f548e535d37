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
    [Setting("Turns to where the unit goes.")] protected Transform _rotateBody;
    [Setting] protected AEnemyAnimator _animator;
    [Setting] protected Body _rigidbody2D;
    [Setting("Degrees a second.")] protected float _rotationSpeed = 360;
    [Setting("Seconds between two looks for a better place.")] float _updateDestinationInterval = 0.25f;
    [Inject] readonly IEnemyTarget _enemyTarget;

    /// <summary>World units, to the target's edge.</summary>
    float _attackRange;

    float _timeElapsed;

    protected bool IsHolding => _baseEnemy.AggroType == AggroType.HoldPosition;

    protected Vector3 Here => _baseEnemy.Transform.Position;

    protected Vector3 TargetPosition => _enemyTarget.GetCurrentTargetPosition();

    /// <summary>From where it looks for a better place.</summary>
    protected virtual Vector3 Standpoint => Here;

    public virtual void Init(float attackRange) => UpdateAttackRange(attackRange);

    public void UpdateAttackRange(float newAttackRange) => _attackRange = newAttackRange;

    public virtual void OnExecute() => GoTo(Here);

    public virtual void OnStartAggro() => GoTo(GetPointFarFromPlayer());

    public virtual void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange) => UpdateMoving(deltaTime, _rotationSpeed * 2, looksForPlace: true);

    public virtual void OnStartAim()
    {
    }

    public virtual void OnFinishedShot()
    {
    }

    public virtual void OnStopAggro() => Clear();

    public virtual void OnDispose() => Clear();

    protected virtual void Clear() => _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);

    protected abstract void GoTo(Vector3 place);

    /// <returns>It is still on its way.</returns>
    protected abstract bool Move(float deltaTime, float turnSpeed);

    protected virtual void Standing()
    {
        GoTo(Here);
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    /// <param name="turnSpeed">Degrees a second.</param>
    protected void UpdateMoving(float deltaTime, float turnSpeed, bool looksForPlace)
    {
        if (IsHolding)
        {
            _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
            return;
        }
        _timeElapsed += deltaTime;
        if (looksForPlace && _timeElapsed > _updateDestinationInterval)
        {
            _timeElapsed = 0;
            GoTo(GetPointFarFromPlayer());
        }
        _animator.SetMovement(Move(deltaTime, turnSpeed) ? AEnemyAnimator.MOVE_VALUE_RUN : AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    /// <summary>At attack range, on its own side of the target. Where it stands, when that is near enough.</summary>
    protected Vector3 GetPointFarFromPlayer()
    {
        var target = TargetPosition.WithZ(Here.Z);
        var place = target + (Here - target).Normal() * (_attackRange - GameServices.EnemySafeShootingDistance);
        if (Vector3.Distance(place, Standpoint) < GameServices.EnemySafeShootingDistance) return Standpoint;
        return World.Paths.Nearest(place)?.Position ?? place;
    }
}
