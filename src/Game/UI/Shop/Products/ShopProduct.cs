namespace Drellix.Game.UI.Shop;

/// <summary>Something on a page of the shop. The page says what it shows, and does what a tap asks for.</summary>
public abstract class ShopProduct : Component
{
    [Setting("Left out where nothing is paid.")] PriceTag? _price;
    [Setting] protected Button? _btnShopProduct;
    [Setting("Does the same, so that the whole card can be tapped.")] protected Button? _2ndBtn;

    protected AShop _aShopPanel = null!;

    /// <summary>Its row or place in the table of its kind.</summary>
    public int ID { get; private set; }

    /// <summary>What the card says; nobody asks for it a second time.</summary>
    public ResourceRecord Price { get; private set; }

    public void Init(AShop aShop, int id)
    {
        (_aShopPanel, ID) = (aShop, id);
        SetInfo();
    }

    /// <summary>Looks again at what it shows.</summary>
    public void Refresh() => SetInfo();

    protected override void OnCreated()
    {
        _btnShopProduct?.OnClick.Add(OnClick_BuyProduct);
        _2ndBtn?.OnClick.Add(OnClick_BuyProduct);
    }

    protected virtual void OnClick_BuyProduct() => _aShopPanel.ShowInfo(ID);

    /// <summary>Shows what the page knows about it.</summary>
    protected abstract void SetInfo();

    protected void SetPrice(ResourceRecord price)
    {
        Price = price;
        _price?.Show(price);
    }
}
