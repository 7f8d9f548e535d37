/*
 * Fills a card of the special shop from the DataResourceModel that its panel hands over, and
 * passes both taps back to that panel. OnCreated hooks up the two buttons and SetInfo writes the
 * card. A purchase casts the panel to PanelSpecialResourceShop, so the card can sell only under
 * that one.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>An amount of something. Its button buys at once, a tap beside it explains it.</summary>
public sealed class ShopSpecialProduct : ShopProduct
{
    [Setting] Image _icon;
    [Setting("The class of damage, where there is one.")] Image? _classIcon;
    [Setting] TextWidget _amountTMP;
    [Setting] TextWidget? _nameTMP;
    [Setting("How much cheaper it is than as many small packs.")] SaleImage? _saleImage;

    protected override void OnCreated()
    {
        _btnShopProduct?.OnClick.Add(OnClick_BuyProduct);
        _2ndBtn?.OnClick.Add(OnClick_ShowInfoProduct);
    }

    protected override void SetInfo()
    {
        // A null or any other kind of model leaves the card as it was.
        if (_aShopPanel.GetInfoProduct(this) is not DataResourceModel model) return;
        _icon.Icon = model.visualImg;
        _classIcon?.Icon = model.classImg;
        _classIcon?.Object.SetActive(model.classImg is not null);
        _amountTMP.Write(model.amount);
        _nameTMP?.Object.SetActive(model.tmpName.Length > 0);
        _nameTMP?.Text = model.tmpName;
        _saleImage?.Object.SetActive(model.saving > 0);
        _saleImage?.SetSaleText(model.saving);
        SetPrice(model.price);
    }

    protected override void OnClick_BuyProduct() => ((PanelSpecialResourceShop)_aShopPanel).BuyProduct(this);

    void OnClick_ShowInfoProduct() => _aShopPanel.ShowInfo(this);
}
