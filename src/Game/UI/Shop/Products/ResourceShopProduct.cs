/*
 * Shows one exchange of cash for coins. SetInfo reads the row at ID and leaves Goods and Price for
 * the page, which asks and pays with them.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Coins for cash.</summary>
public sealed class ResourceShopProduct : ShopProduct
{
    [Setting] Image _sprite;
    [Setting] TextWidget _tmpAmount;
    [Setting("What comes on top.")] TextWidget _tmpSaleAmount;
    [Setting("How much that is, for the more is exchanged at once, the better.")] SaleImage? _saleImage;

    [Inject] readonly ShopBlueprint _shopBlueprint;

    /// <summary>Its picture.</summary>
    public string? Sprite => _sprite.Icon;

    /// <summary>All that one gets for the price.</summary>
    public ResourceRecord Goods { get; private set; }

    protected override void SetInfo()
    {
        var (price, coins, bonus) = _shopBlueprint.CoinExchange(ID);
        // The bonus is paid out with the coins, though the card writes them apart.
        Goods = new ResourceRecord(ResourceType.Coin, 0, coins + bonus);
        SetPrice(new ResourceRecord(ResourceType.Cash, 0, price));
        _tmpAmount.Write(coins);
        _tmpSaleAmount.Object.SetActive(bonus != 0);
        _tmpSaleAmount.Write(bonus, "+");
        _saleImage?.Object.SetActive(bonus != 0);
        // Multiplied before dividing, to keep the percent in whole numbers: 100 on top of 500
        // gives 20.
        _saleImage?.SetSaleText(100 * bonus / coins);
    }
}
