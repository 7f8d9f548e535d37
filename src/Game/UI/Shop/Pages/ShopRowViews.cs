namespace Drellix.Game.UI.Shop;

/// <summary>A row of a list of products. Places without a product are empty.</summary>
public abstract class ProductRow : ListCell
{
    ShopProduct[] Products => field ??= [.. Object.GetAllBelow<ShopProduct>(withInactive: true)];

    protected void Show(Func<int, (AShop Shop, int ID)?> productAt)
    {
        for (int i = 0; i < Products.Length; i++)
        {
            Products[i].Object.SetActive(productAt(i) is not null);
            if (productAt(i) is var (shop, id)) Products[i].Init(shop, id);
        }
    }
}

/// <summary>A row of the grid of equipment.</summary>
public sealed class ShopItemView : ProductRow
{
    public override void SetData(IReadOnlyList<object> data, int firstIndex) =>
        Show(place => firstIndex + place < data.Count && data[firstIndex + place] is DataShop { shop: { } shop } product ? (shop, product.id) : null);
}

/// <summary>A row whose record names its products.</summary>
public class SpecialShopItemView : ProductRow
{
    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var row = (DataSpecialShop)data[firstIndex];
        Show(place => place < row.listIDs.Count ? (row.shop!, row.listIDs[place]) : null);
    }
}

/// <summary>A row of weapon mods.</summary>
public sealed class WMItemView : SpecialShopItemView;

/// <summary>The room below a group of products.</summary>
public sealed class ShopEndCellView : ListCell
{
    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
    }
}

/// <summary>The name above a group of products.</summary>
public sealed class ShopTabCellView : ListCell
{
    [Setting] TextWidget _name;
    [Setting] Image _classIcon;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var tab = (DataWMTab)data[firstIndex];
        _name.Text = tab.name;
        _classIcon.Icon = tab.classIcon;
    }
}
