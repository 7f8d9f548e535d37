/*
 * Groups the rows on sale by the type of their resource, so that a caller can take the types first
 * and then the rows of each.
 */
namespace Drellix.Game.Definitions.Offers;

/// <summary>Resources to buy.</summary>
[BlueprintReader("SpecialShop"), KeysFromZero]
public sealed class SpecialShopBlueprint : GenericBlueprintByRow<int, SpecialShopRecord>
{
    public List<ResourceType> GetAllTypesInShop() => [.. this.Select(record => record.Resource.Type).Distinct()];

    /// <summary>
    /// Scans the table into a new list on each call; a type without rows gives an empty list.
    /// </summary>
    public List<SpecialShopRecord> GetAllResourceSameType(ResourceType resourceType) => [.. this.Where(record => record.Resource.Type == resourceType)];
}

public sealed class SpecialShopRecord
{
    public int ID { get; init; }
    public ResourceRecord Resource { get; init; }
    public ResourceRecord Price { get; init; }
}
