/*
 * Turns whatever damage reaches it into zero; BaseBoss also counts as guarded while it holds one.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Nothing hurts the boss.</summary>
public sealed class BossImmuPower : IBossDefendPower
{
    public void Defend(float damageIncome, out float damageOutcome) => damageOutcome = 0;
}
