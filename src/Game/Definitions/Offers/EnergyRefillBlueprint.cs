namespace Drellix.Game.Definitions.Offers;

/// <summary>Energy to buy. Only row 0 counts.</summary>
[BlueprintReader("EnergyRefill"), KeysFromZero]
public sealed class EnergyRefillBlueprint : GenericBlueprintByRow<int, EnergyRefillRecord>
{
    public int MaxFillPerDay => this[0].MaxFillPerDay;

    public int GetAmount() => this[0].Amount;

    /// <summary>The price in cash of the next refill when so many are left today.</summary>
    public int GetCashPrice(int left)
    {
        var prices = this[0].PriceByCashes;
        int count = Math.Min(MaxFillPerDay, prices.Length);
        return prices[Math.Clamp(count - left, 0, count - 1)];
    }
}

public sealed class EnergyRefillRecord
{
    public int ID { get; init; }
    public int MaxFillPerDay { get; init; }
    public int Amount { get; init; }

    /// <summary>Of the first refill of a day, the second, and so on.</summary>
    [AtLeast(1)]
    public int[] PriceByCashes { get; init; }
}
