namespace Drellix.Game.Battle.Strategies;

/// <summary>Lets the unit's path agent find the way. The agent only says where the unit would be.</summary>
public abstract class ABaseAgentMoveStrategy : AEnemyMoveStrategy
{
    [Setting] protected PathAgent _agent;
    [Setting] protected BaseEnemy _base;
    [Setting] protected AEnemyAnimator? _animator;
    [Setting("Factor on the speed of the unit's table.")] protected float _speedMultiply = 1;

    /// <summary>Where it last walked to.</summary>
    Vector3 _heading = -Vector3.UnitY;

    /// <summary>No condition waits for its way.</summary>
    public override bool IsMoving => false;

    protected Vector3 Here => _base.Transform.Position;

    public override void OnExecute()
    {
        _agent.MaxSpeed = _base.GetEnemyRecord().MovementSpeed * _speedMultiply;
        _agent.Teleport(Here);
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_heading);

    public override void Clear()
    {
        ActiveAgent(false);
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    protected override void OnCreated()
    {
        _agent.MovesObject = false;
        _agent.TurnsObject = false;
    }

    protected void ActiveAgent(bool active) => _agent.CanMove = active;

    protected void SetAgentDestination(Vector3 position) => _agent.GoTo(position);

    /// <returns>The next place on the agent's way.</returns>
    protected Vector2 Follow(int gait = AEnemyAnimator.MOVE_VALUE_RUN)
    {
        _animator?.SetMovement(gait);
        if (_agent.Velocity.HasDirection()) _heading = _agent.Velocity;
        return _agent.Position.Flat();
    }
}
