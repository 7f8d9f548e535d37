/*
 * Holds as long as IsDestroyed is false for the enemy that is set.
 */
namespace Drellix.Game.Battle.Units;

public sealed class EnemyAliveCondition : ACondition
{
    [Setting] BaseEnemy _enemy;

    public override bool IsFilled() => !_enemy.IsDestroyed();
}
