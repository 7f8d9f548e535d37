/*
 * Looks up the values of one booster by its id, with names and descriptions translated at each
 * call. The id must be a key of the table.
 */
namespace Drellix.Game.Definitions.Buffs;

/// <summary>Boosters, chosen before a battle.</summary>
[BlueprintReader("Boosters")]
public sealed class BoosterBlueprint : GenericBlueprintByRow<int, BoosterBpRecord>
{
    public float GetBoostValue(int id) => this[id].Value;

    public BuffType GetBoostBuffType(int id) => this[id].BuffType;

    public StatModType GetBoostStatModeType(int id) => this[id].StatModType;

    public int GetBoostCost(int id) => this[id].GemCost;

    public string GetBoosterName(int id) => LocalizationManager.GetTranslation(this[id].NameTerm);

    public string GetBoosterDes(int id) => LocalizationManager.GetTranslation(this[id].DesTerm);

    /// <summary>
    /// idPack is a position in Packs, counted from 0, and not an id of its own: 1 gives the second
    /// pack. It must be below the length of the array.
    /// </summary>
    public int GetQuantityBoosterInPack(int idBooster, int idPack) => this[idBooster].Packs[idPack].Quantity;

    public int GetPricePack(int idBooster, int idPack) => this[idBooster].Packs[idPack].Price;
}

public sealed class BoosterBpRecord
{
    public int ID { get; init; }
    [Term]
    public string NameTerm { get; init; }
    public BuffType BuffType { get; init; }
    public StatModType StatModType { get; init; }
    public float Value { get; init; }
    public int GemCost { get; init; }
    [Term]
    public string DesTerm { get; init; }
    /// <summary>
    /// The order matters, as the getters above find a pack by its place.
    /// </summary>
    public (int Quantity, int Price)[] Packs { get; init; }
}
