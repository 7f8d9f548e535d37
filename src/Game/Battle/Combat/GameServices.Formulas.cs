namespace Drellix.Game.Battle.Combat;

// Damage, defence, power and reach. Percents are in hundreds.

public static partial class GameServices
{
    /// <summary>The share of damage that a defence point takes away, against what is left.</summary>
    const float DefencePoint = 0.0017f;

    /// <summary>The share of damage that defence takes away.</summary>
    public static float GetDamageReductionFromDef(float def) => DefencePoint * def / (DefencePoint * def + 1);

    /// <summary>The share of damage that a target lets through.</summary>
    /// <param name="damageReduction">Percent.</param>
    /// <param name="def">Defence points.</param>
    public static float CalculateDefRate(float damageReduction, float def) => MathF.Max(0, 1 - damageReduction / 100) * (1 - GetDamageReductionFromDef(def));

    /// <summary>Rolls the damage of a shot: a tenth more or less, and the chance of a critical hit.</summary>
    /// <param name="critChance">Percent; only its whole part counts.</param>
    public static float CalculateDamage(float input, float multiply, float critChance, float critMultiply, out DamageType damageType)
    {
        float damage = RollServices.RandomValueFromRoll(input) * multiply;
        bool isCritical = GetResultByRate((int)critChance);
        damageType = isCritical ? DamageType.Critical : DamageType.Normal;
        return isCritical ? damage * critMultiply : damage;
    }

    /// <summary>Damage a second, as the game rates it: the critical multiplier counts in full.</summary>
    /// <param name="critRate">Percent.</param>
    public static float CalculateDPS(float atk, float fireRate, int numShots, float critMult, float critRate, float dpsMult) =>
        atk * fireRate * numShots * (critMult - 1) * (1 + critRate / 100) * dpsMult;

    /// <summary>The one number that rates a vehicle.</summary>
    public static float CalculatePower(float hp, float def, float dps) =>
        MathF.Pow(hp / (1 - GetDamageReductionFromDef(def)), 0.37f) * MathF.Pow(dps, 0.63f);

    /// <summary>0 to 1.</summary>
    public static float GetHealthPercent(TotalStats stats) => stats.health / stats.maxHealth.Value;

    public static int ConvertLevelToRank(int level) => level / 10;

    public static bool IsInRangeWithPlayerSize(Vector3 checkPos, Vector3 playerPos, float range) =>
        Vector3.Distance(checkPos, playerPos) <= range + PlayerSize;

    /// <param name="sqrRange">The square of the range.</param>
    public static bool IsInSqrRangeWithPlayerSize(Vector3 checkPos, Vector3 playerPos, float sqrRange) =>
        Vector3.DistanceSquared(checkPos, playerPos) - PlayerSize * PlayerSize <= sqrRange;

    /// <param name="sqrtRange">The range itself.</param>
    public static bool IsInSqrtRangeWithPlayerSize(Vector3 checkPos, Vector3 playerPos, float sqrtRange) =>
        Vector3.Distance(checkPos, playerPos) - PlayerSize <= sqrtRange;
}
