/*
 * Holds while the unit still has health above zero.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class EnemyAliveCondition : ACondition
{
    [Setting] BaseEnemy _enemy;

    public override bool IsFilled() => !_enemy.IsDestroyed();
}
