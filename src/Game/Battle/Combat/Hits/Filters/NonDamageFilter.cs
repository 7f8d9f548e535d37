/*
 * Hands every value back unchanged, so a battle without damage rules can still bind a filter and
 * its callers need no special case.
 */
namespace Drellix.Game.Battle.Combat.Hits.Filters;

/// <summary>Campaign levels and try-outs change nothing.</summary>
public sealed class NonDamageFilter : IDamageFilter
{
    public float EnemyGetFilteredDamage(float damageIncome) => damageIncome;

    public float PlayerGetFilteredContactDamage(float damageIncome) => damageIncome;

    public float PlayerGetFilteredContactDamageByHpPercent(float damageByHpPercentIncome) => damageByHpPercentIncome;
}
