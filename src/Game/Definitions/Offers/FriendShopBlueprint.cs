/*
 * Pairs each product with its price and weekly limit, and finds a row by its id; an id outside the
 * table gives null, so callers must check.
 */
namespace Drellix.Game.Definitions.Offers;

/// <summary>What friend points buy.</summary>
[BlueprintReader("FriendShop"), KeysFromZero]
public sealed class FriendShopBlueprint : GenericBlueprintByRow<int, FriendShopRecord>
{
    public FriendShopRecord? GetRecordShopAtIndex(int index) => GetValueOrDefault(index);
}

public sealed class FriendShopRecord
{
    public int ID { get; init; }
    public ResourceRecord Product { get; init; }
    public ResourceRecord Price { get; init; }

    /// <summary>0 or less for no limit.</summary>
    public int LimitWeekly { get; init; }
}
