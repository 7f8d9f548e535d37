/*
 * Deals the other unit damage of 100 percent by health, credited to KilledBy.Other.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Takes another unit along.</summary>
public sealed class KillEnemyOnDie : Component
{
    [Setting] BaseEnemy _enemyToKill;

    public void InstantKill() => _enemyToKill.TakeDamageByHealthPercent(100, KilledBy.Other, WMGunType.Neutral);
}
