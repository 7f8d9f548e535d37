/*
 * Draws a random place and takes the agent's nearest one to it, or the drawn place if there is
 * none.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Walks to places of its area.</summary>
public class AgentMoveRandomStrategy : AAgentWanderStrategy
{
    [Setting] MoveArea _area;

    protected override Vector3 ChooseGoal()
    {
        var place = _area.GetRandomPosition();
        return _agent.Nearest(place) ?? place;
    }
}
