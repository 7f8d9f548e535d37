namespace Drellix.Game.Battle.Strategies;

/// <summary>Keeps at attack range on its own side of the target, on the way that the unit's path agent finds.</summary>
public abstract class AAgentAimBehaviour : AAimBehaviour
{
    /// <summary>World units from its goal at which a unit has arrived.</summary>
    const float Near = 0.3f;

    float _timeElapsed;

    protected bool IsHolding => _baseEnemy.AggroType == AggroType.HoldPosition;

    /// <summary>It may have stopped at the end of the last fight.</summary>
    public override void OnStartAggro()
    {
        ActiveAgent(true);
        SetAgentDestination(GetPointFarFromPlayer());
    }

    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange) => UpdateMoving(deltaTime, _rotationSpeed * 2, looksForPlace: true);

    public override void OnStopAggro()
    {
        _agent.Teleport(_baseEnemy.Transform.Position);
        Clear();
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
            SetAgentDestination(GetPointFarFromPlayer());
        }
        _rigidbody2D.MoveTo(_agent.Position.Flat());
        if (_agent.Velocity.HasDirection())
            _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(_agent.Velocity), turnSpeed * deltaTime);
        bool isThere = Vector3.Distance(_agent.Position, _agent.Destination ?? _agent.Position) < Near;
        _animator.SetMovement(isThere ? AEnemyAnimator.MOVE_VALUE_IDLE : AEnemyAnimator.MOVE_VALUE_RUN);
    }

    /// <summary>Where it stands, when that is near enough.</summary>
    protected Vector3 GetPointFarFromPlayer()
    {
        var target = TargetPosition;
        var place = target + (_baseEnemy.Transform.Position - target).Normal() * (_attackRange - GameServices.EnemySafeShootingDistance);
        if (Vector3.Distance(place, _agent.Position) < GameServices.EnemySafeShootingDistance) return _agent.Position;
        return World.Paths.Nearest(place)?.Position ?? place;
    }
}
