namespace Drellix.Game.Battle.Strategies;

/// <summary>Keeps at attack range on its own side of the target, on the way that the unit's path agent finds.</summary>
public abstract class AAgentAimBehaviour : AAimBehaviour
{
    /// <summary>World units from its goal at which a unit has arrived.</summary>
    const float Near = 0.3f;

    [Setting] protected PathAgent _agent;

    protected override Vector3 Standpoint => _agent.Position;

    public override void Init(float attackRange)
    {
        _agent.MovesObject = false;
        _agent.TurnsObject = false;
        base.Init(attackRange);
    }

    public override void OnExecute()
    {
        _agent.Destination = Here;
        _agent.Teleport(Here);
    }

    public override void OnStopAggro()
    {
        _agent.Teleport(Here);
        base.OnStopAggro();
    }

    protected override void Clear()
    {
        ActiveAgent(false);
        base.Clear();
    }

    protected void ActiveAgent(bool active) => _agent.CanMove = active;

    /// <summary>The agent may have stopped at the end of the last fight, or strolled and rested before this one.</summary>
    protected sealed override void GoTo(Vector3 place)
    {
        if (IsHolding) return;
        _agent.MaxSpeed = _baseEnemy.GetEnemyRecord().MovementSpeed;
        ActiveAgent(true);
        _agent.GoTo(place);
    }

    protected override bool Move(float deltaTime, float turnSpeed)
    {
        _rigidbody2D.MoveTo(_agent.Position.Flat());
        if (_agent.Velocity.HasDirection())
            _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(_agent.Velocity), turnSpeed * deltaTime);
        return Vector3.Distance(_agent.Position, _agent.Destination ?? _agent.Position) >= Near;
    }
}
