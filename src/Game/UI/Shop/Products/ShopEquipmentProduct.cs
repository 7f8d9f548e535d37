namespace Drellix.Game.UI.Shop;

/// <summary>Something to fit into a vehicle.</summary>
public class ShopEquipmentProduct : ShopProduct
{
    [Setting] Image _icon;
    [Setting("Its style tells the rank of an attachment.")] Widget? _imageBGAttachment;
    [Setting] TextWidget _localize;

    protected override void OnClick_BuyProduct() => _aShopPanel.ShowInfo(this);

    protected override void SetInfo()
    {
        if (_aShopPanel.GetInfoProduct(this) is not DataEquipmentModel model) return;
        _localize.Text = LocalizationManager.GetTranslation(model.tmpName);
        _icon.Icon = model.visualImg;
        _imageBGAttachment?.Style = model.bgImg;
        SetPrice(model.price);
    }
}
