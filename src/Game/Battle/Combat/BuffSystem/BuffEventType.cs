/*
 * Lists the events that a buff's row can name as its trigger and its end.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Events that trigger or end a buff.</summary>
public enum BuffEventType
{
    None = 0,
    Immediately = 1,
    /// <summary>
    /// Needs two values in the row, id and exact stacks: 35 and 2 do not fit buff 35 at 3 stacks.
    /// </summary>
    OnBuffAdd = 2,
    OnBuffLost = 3,
    OnBuffTypeAdd = 4,
    OnBuffTypeLost = 5,
    OnKillEnemy = 6,
    OnGunAttack = 7,
    OnBeAttacked = 8,
    OnPlayerDie = 9,
    OnSelfEnemyDie = 10,
    OnRunOutOfStack = 11,
    OnBuffLostStack = 12,
    OnBeforeApplyDamage = 13,
    OnSwapPlayer = 14,
}
