namespace Drellix.Game.Battle.Strategies;

/// <summary>Lets the unit's path agent find the way. The agent only says where the unit would be.</summary>
public abstract class ABaseAgentMoveStrategy : AEnemyMoveStrategy
{
    [Setting] protected PathAgent _agent;
    [Setting] protected BaseEnemy _base;
    [Setting] protected AEnemyAnimator? _animator;
    [Setting("Factor on the speed of the unit's table.")] protected float _speedMultiply = 1;

    /// <summary>No condition waits for its way.</summary>
    public override bool IsMoving => false;

    public override void OnExecute()
    {
        _agent.MaxSpeed = _base.GetEnemyRecord().MovementSpeed * _speedMultiply;
        _agent.Teleport(_base.Transform.Position);
    }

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
}
