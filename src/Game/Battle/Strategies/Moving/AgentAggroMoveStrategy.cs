/*
 * Hands the target's current position to the path agent in each movement step and returns the
 * agent's own position as the unit's next place.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Runs at its target wherever that goes.</summary>
[Coming]
public sealed class AgentAggroMoveStrategy : ABaseAgentMoveStrategy
{
    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector3 _heading = -Vector3.UnitY;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _agent.Destination = _enemyTarget.GetCurrentTargetPosition();
        bool isWalking = _agent.Velocity.HasDirection();
        // Kept only while the agent has a direction, so a halted unit goes on facing its last way.
        if (isWalking) _heading = _agent.Velocity;
        _animator?.SetMovement(isWalking ? AEnemyAnimator.MOVE_VALUE_RUN : AEnemyAnimator.MOVE_VALUE_IDLE);
        return _agent.Position.Flat();
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_heading);
}
