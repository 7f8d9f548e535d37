namespace Drellix.Game.UI.Shop;

/// <summary>Puts products into rows that they fill.</summary>
static class ShopRows
{
    public static IEnumerable<DataSpecialShop> Of(IEnumerable<int> ids, AShop shop, int inRow) =>
        ids.Chunk(inRow).Select(row => new DataSpecialShop { listIDs = [.. row], shop = shop });

    /// <summary>The same with larger cards.</summary>
    public static IEnumerable<DataSpecialShop> OfBest(IEnumerable<int> ids, AShop shop, int inRow) =>
        ids.Chunk(inRow).Select(row => new DataBestProducts { listIDs = [.. row], shop = shop });

    /// <summary>A row of large cards for the best of a group, then the others.</summary>
    public static IEnumerable<Data> WithBestFirst(IReadOnlyCollection<int> ids, AShop shop, int best, int inRow) =>
        [.. OfBest(ids.Take(best), shop, best), .. Of(ids.Skip(best), shop, inRow)];
}
