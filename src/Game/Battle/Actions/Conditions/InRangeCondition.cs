/*
 * Compares the distance to the target with the attack range plus the player's size.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>The target is within the unit's attack range.</summary>
[Coming]
public sealed class InRangeCondition : ACondition
{
    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override bool IsFilled()
    {
        float range = _baseEnemy.GetEnemyRecord().AttackRange + GameServices.PlayerSize;
        // Squares on both sides spare the root: a reach of 5.5 is compared as 30.25.
        return Vector3.DistanceSquared(_enemyTarget.GetCurrentTargetPosition(), Transform.Position) < range * range;
    }
}
