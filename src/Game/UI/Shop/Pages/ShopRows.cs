namespace Drellix.Game.UI.Shop;

/// <summary>Puts products into rows.</summary>
static class ShopRows
{
    const int InRow = 4;

    public static IEnumerable<DataSpecialShop> Of(int[] ids, AShop shop) =>
        ids.Chunk(InRow).Select(row => new DataSpecialShop { listIDs = [.. row], shop = shop });
}
