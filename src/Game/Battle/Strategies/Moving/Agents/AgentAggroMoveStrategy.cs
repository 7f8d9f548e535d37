/*
 * Renews the agent's destination from the target in each movement step, and lets the inherited
 * Follow set gait, heading and next place.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Runs at its target wherever that goes.</summary>
public sealed class AgentAggroMoveStrategy : ABaseAgentMoveStrategy
{
    [Setting("A turret that aims at the target meanwhile.")] Transform? _aimingBody;
    [Setting("Degrees a second of the turret.")] float _rotateSpeed = 720;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var target = _enemyTarget.GetCurrentTargetPosition();
        SetAgentDestination(target);
        if (_aimingBody is not null) Heading.TurnTo(_aimingBody, target, _rotateSpeed);
        // The gait comes from the agent's velocity, so the unit idles when the agent stands still,
        // even with a destination set.
        return Follow(_agent.Velocity.HasDirection() ? AEnemyAnimator.MOVE_VALUE_RUN : AEnemyAnimator.MOVE_VALUE_IDLE);
    }
}
