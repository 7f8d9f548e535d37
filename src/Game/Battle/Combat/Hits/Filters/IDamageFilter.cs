namespace Drellix.Game.Battle.Combat.Hits.Filters;

/// <summary>The rules of a game mode about damage. Each battle binds one.</summary>
public interface IDamageFilter
{
    float EnemyGetFilteredDamage(float damageIncome);

    /// <summary>Damage of ramming an enemy.</summary>
    float PlayerGetFilteredContactDamage(float damageIncome);

    float PlayerGetFilteredContactDamageByHpPercent(float damageByHpPercentIncome);
}
