namespace Drellix.Game.UI.Shop;

/// <summary>A row of products. Cards that it does not need stay hidden.</summary>
public sealed class SpecialShopItemView : ListCell
{
    ShopProduct[] Products => field ??= [.. Object.GetAllBelow<ShopProduct>(withInactive: true)];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var row = (DataSpecialShop)data[firstIndex];
        for (int i = 0; i < Products.Length; i++)
        {
            Products[i].Object.SetActive(i < row.listIDs.Count);
            if (i < row.listIDs.Count) Products[i].Init(row.shop!, row.listIDs[i]);
        }
    }

    /// <summary>What the player owns may have changed, also while the page is hidden.</summary>
    public override void Refresh()
    {
        foreach (var product in Products)
            if (product.Object.IsSwitchedOn) product.Refresh();
    }
}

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
    [Setting("Tell the rank of the group.")] Stars _stars;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var tab = (DataWMTab)data[firstIndex];
        _name.Text = tab.name;
        _classIcon.Icon = tab.classIcon;
        _classIcon.Object.SetActive(tab.classIcon is not null);
        _stars.Object.SetActive(tab.stars > 0);
        _stars.Lit = tab.stars;
    }
}
