namespace Drellix.Game.UI.Shop;

// Products and tabs of the shop.

public sealed class DataShop : Data
{
    public int id;

    /// <summary>The panel that owns the list.</summary>
    public AShop? shop;
}

public sealed class DataSpecialShop : Data
{
    public List<int> listIDs = [];

    /// <summary>The panel that owns the list.</summary>
    public AShop? shop;
}

public class DataShopTab : Data
{
    public string name = "";
}

/// <summary>Ends a group of products.</summary>
public sealed class DataEndTab : Data;

public sealed class DataWMTab : DataShopTab
{
    /// <summary>An icon.</summary>
    public string? classIcon;
}
