namespace Drellix.Game.Battle.Strategies;

/// <summary>Stands while it aims and fires, and stays where it is as long as the target is in range.</summary>
public sealed class AgentSteadyAimBehaviour : AAgentAimBehaviour
{
    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange)
    {
        if (isShooting) Standing();
        else UpdateMoving(deltaTime, _rotationSpeed * 2, looksForPlace: !inAttackRange);
    }

    public override void OnStartAim()
    {
        _agent.Teleport(_baseEnemy.Transform.Position);
        ActiveAgent(false);
    }

    public override void OnFinishedShot()
    {
        ActiveAgent(true);
        SetAgentDestination(GetPointFarFromPlayer());
    }
}
