/*
 * Reads IsAggro from the injected state at each question and remembers nothing.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>The unit is hostile.</summary>
public sealed class BehaviourIsAggroCondition : ACondition
{
    [Inject] readonly EnemyState _enemyState;

    public override bool IsFilled() => _enemyState.IsAggro;
}
