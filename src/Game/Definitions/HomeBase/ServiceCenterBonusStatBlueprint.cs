/*
 * Keeps the squad bonuses as rows of effects, each a stat kind paired with its amount.
 */
namespace Drellix.Game.Definitions.HomeBase;

/// <summary>What the service center gives the squad.</summary>
[BlueprintReader("ServiceCenterBonusStat"), KeysFromZero]
public sealed class ServiceCenterBonusStatBlueprint : GenericBlueprintByRow<int, ServiceCenterBonusStatData>;

public sealed class ServiceCenterBonusStatData
{
    public int Level { get; init; }
    public (BuffType Type, float Amount)[] Effect { get; init; }

    /// <summary>
    /// Use the same index here and in GetAmountBuff to read one effect; it must lie within Effect.
    /// </summary>
    public BuffType GetBuffType(int i) => Effect[i].Type;

    public float GetAmountBuff(int i) => Effect[i].Amount;
}
