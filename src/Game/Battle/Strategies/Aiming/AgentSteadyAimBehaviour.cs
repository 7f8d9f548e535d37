namespace Drellix.Game.Battle.Strategies;

/// <summary>Stands while it aims and fires, and stays where it is as long as the target is in range.</summary>
public class AgentSteadyAimBehaviour : AAgentAimBehaviour
{
    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange)
    {
        if (isShooting) Standing();
        else UpdateMoving(deltaTime, _rotationSpeed * 2, looksForPlace: !inAttackRange);
    }

    public override void OnStartAim()
    {
        _agent.Teleport(Here);
        ActiveAgent(false);
    }

    public override void OnFinishedShot() => GoTo(GetPointFarFromPlayer());

    protected override void Standing()
    {
        _agent.Destination = Here;
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }
}
