/*
 * Moves as its base class does, but sets the agent's top speed in each step by whether the unit is
 * shooting.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Moves slower while it fires.</summary>
public sealed class AgentSlowAimBehaviour : AAgentAimBehaviour
{
    [Setting("Percent of its speed that it loses.")] int _slowPercent = 50;

    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange)
    {
        base.AimUpdate(deltaTime, isShooting, inAttackRange);
        float speed = _baseEnemy.GetEnemyRecord().MovementSpeed;
        // Has to follow the base call, whose GoTo sets full speed again. A speed of 4 less 50
        // percent is 2.
        _agent.MaxSpeed = isShooting ? speed * (100 - _slowPercent) / 100 : speed;
    }
}
