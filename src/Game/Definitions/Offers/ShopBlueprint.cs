/*
 * Keeps two lists of offers, for coins and for cash, in row 0 and works out what an offer yields.
 * The id that its methods take is an index into one of these arrays, not a table key: it must be
 * at least 0 and below the matching count, or the access throws.
 */
namespace Drellix.Game.Definitions.Offers;

/// <summary>The exchange of money. Only row 0 counts.</summary>
[BlueprintReader("Shop"), KeysFromZero]
public sealed class ShopBlueprint : GenericBlueprintByRow<int, ShopRecord>
{
    public int CountCoinExchange => this[0].CoinExchange.Length;

    public int CountCashExchange => this[0].CashExchange.Length;

    public (int Price, int Coins, int Bonus) CoinExchange(int id) => this[0].CoinExchange[id];

    public int GetPriceCoinExchange(int id) => CoinExchange(id).Price;

    /// <summary>
    /// The bonus is an amount, not a percentage: 100 coins with a bonus of 20 give 120.
    /// </summary>
    public int GetTotalCoinExchange(int id) => CoinExchange(id).Coins + CoinExchange(id).Bonus;

    public (int Cash, int Bonus, float Price) CashExchange(int id) => this[0].CashExchange[id];

    /// <summary>The first purchase doubles the cash instead of adding the bonus.</summary>
    public int GetTotalCashExchange(int id, bool isFirstPurchase) => CashExchange(id).Cash + (isFirstPurchase ? CashExchange(id).Cash : CashExchange(id).Bonus);
}

public sealed class ShopRecord
{
    public int ID { get; init; }
    public (int Price, int Coins, int Bonus)[] CoinExchange { get; init; }
    public (int Cash, int Bonus, float Price)[] CashExchange { get; init; }
}
