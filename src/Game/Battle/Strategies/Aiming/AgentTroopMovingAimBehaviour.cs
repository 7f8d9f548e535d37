namespace Drellix.Game.Battle.Strategies;

/// <summary>Goes on moving while it fires, and leaves more of its turning to the gun.</summary>
public sealed class AgentTroopMovingAimBehaviour : AAgentAimBehaviour
{
    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange) =>
        UpdateMoving(deltaTime, isShooting ? _rotationSpeed : _rotationSpeed * 2, looksForPlace: true);
}
