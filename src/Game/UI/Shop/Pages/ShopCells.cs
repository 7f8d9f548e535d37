namespace Drellix.Game.UI.Shop;

// Products and tabs of the shop.

/// <summary>A row of products.</summary>
public class DataSpecialShop : Data
{
    public List<int> listIDs = [];

    /// <summary>The panel that owns the list.</summary>
    public AShop? shop;
}

/// <summary>The same with larger cards.</summary>
public sealed class DataBestProducts : DataSpecialShop;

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

    /// <summary>The rank of all in the group; 0 where they have none.</summary>
    public int stars;
}
