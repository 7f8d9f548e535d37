/*
 * Shows an amount of cash from the page's InfoInAppModel, and whether it can still be taken from
 * IAPManager. A tap goes straight to the page's BuyProduct, without the ShowInfo step of the base.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Cash. Its badge tells what the extra cash is for.</summary>
public sealed class ShopInAppProduct : ShopProduct
{
    [Setting] TextWidget _tmpAmount;
    [Setting("What comes on top.")] TextWidget _tmpSaleAmount;
    [Setting("The badge.")] TextWidget _textSale;
    [Setting("The badge only says when it is doubled.")] bool _isBrief;

    [Inject] readonly IAPManager _iapManager;

    protected override void SetInfo()
    {
        if (_aShopPanel.GetInfoProduct(this) is not InfoInAppModel model) return;
        bool isOnOffer = _iapManager.IsOnOffer(new Offer(OfferKind.CashPack, ID));
        _btnShopProduct?.IsOff = !isOnOffer;
        _btnShopProduct?.Icon = isOnOffer ? null : "check";
        _btnShopProduct?.Text = isOnOffer ? ScriptLocalization.free : ScriptLocalization.claimed;
        _tmpAmount.Write(model.amount);
        _tmpSaleAmount.Object.SetActive(model.saleAmount != 0);
        _tmpSaleAmount.Write(model.saleAmount, "+");
        // The extra equals the amount itself, as with 500 and 500 on top.
        bool isDoubled = model.amount == model.saleAmount;
        // With 500 and 100 on top, a full card shows the badge as a bonus and a brief one hides
        // it.
        _textSale.Object.SetActive(isDoubled || (!_isBrief && model.saleAmount != 0));
        _textSale.Text = !isDoubled ? ScriptLocalization.bonus : _isBrief ? "×2" : ScriptLocalization.first_purchase;
    }

    protected override void OnClick_BuyProduct() => _aShopPanel.BuyProduct(ID);
}
