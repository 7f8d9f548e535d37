namespace Drellix.Game.UI.Shop;

/// <summary>An amount of something. Its button buys at once, a tap beside it explains it.</summary>
public sealed class ShopSpecialProduct : ShopProduct
{
    [Setting] Image _icon;
    [Setting("The class of damage, where there is one.")] Image? _classIcon;
    [Setting] TextWidget _amountTMP;

    protected override void OnCreated()
    {
        _btnShopProduct?.OnClick.Add(OnClick_BuyProduct);
        _2ndBtn?.OnClick.Add(OnClick_ShowInfoProduct);
    }

    protected override void SetInfo()
    {
        if (_aShopPanel.GetInfoProduct(this) is not DataResourceModel model) return;
        _icon.Icon = model.visualImg;
        _classIcon?.Icon = model.classImg;
        _classIcon?.Object.SetActive(model.classImg is not null);
        _amountTMP.Write(model.amount);
        SetPrice(model.price);
    }

    protected override void OnClick_BuyProduct() => ((PanelSpecialResourceShop)_aShopPanel).BuyProduct(this);

    void OnClick_ShowInfoProduct() => _aShopPanel.ShowInfo(this);
}
