/*
 * Passes on the hostile flag of the EnemyState it is given.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>The unit is hostile.</summary>
public sealed class BehaviourIsAggroCondition : ACondition
{
    [Inject] readonly EnemyState _enemyState;

    public override bool IsFilled() => _enemyState.IsAggro;
}
