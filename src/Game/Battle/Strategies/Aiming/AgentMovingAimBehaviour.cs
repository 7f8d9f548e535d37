namespace Drellix.Game.Battle.Strategies;

/// <summary>Keeps at attack range, and goes on moving while it fires.</summary>
[Coming]
public sealed class AgentMovingAimBehaviour : AAimBehaviour
{
    /// <summary>World units from its goal at which it stands.</summary>
    const float Near = 0.3f;

    float _sinceLook;

    public override void OnStartAggro() => SetAgentDestination(PlaceInRange());

    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange)
    {
        _sinceLook += deltaTime;
        if (_sinceLook > _updateDestinationInterval)
        {
            _sinceLook = 0;
            SetAgentDestination(PlaceInRange());
        }
        _rigidbody2D.MoveTo(_agent.Position.Flat());
        if (_agent.Velocity.HasDirection())
            _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(_agent.Velocity), _rotationSpeed * deltaTime);
        bool isThere = Vector3.Distance(_agent.Position, _agent.Destination ?? _agent.Position) < Near;
        _animator.SetMovement(isThere ? AEnemyAnimator.MOVE_VALUE_IDLE : AEnemyAnimator.MOVE_VALUE_RUN);
    }

    public override void OnStopAggro()
    {
        _agent.Teleport(_baseEnemy.Transform.Position);
        Clear();
    }

    /// <summary>On its own side of the target. Where it stands, when that is near enough.</summary>
    Vector3 PlaceInRange()
    {
        var target = TargetPosition;
        var place = target + (_baseEnemy.Transform.Position - target).Normal() * (_attackRange - GameServices.EnemySafeShootingDistance);
        if (Vector3.Distance(place, _agent.Position) < GameServices.EnemySafeShootingDistance) return _agent.Position;
        return World.Paths.Nearest(place)?.Position ?? place;
    }
}
