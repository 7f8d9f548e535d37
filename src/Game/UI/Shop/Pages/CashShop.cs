/*
 * Fills the cash cards from the table and sells them through IAPManager. Each card is tied to this
 * page by RefreshShop, which runs at creation, on a change of language and after each purchase.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Sells cash for money. What is bought for the first time is doubled.</summary>
public abstract class CashShop : AShop
{
    [Setting("By the cash products of the table.")] ShopInAppProduct[] _cashProducts = [];

    [Inject] protected readonly ShopBlueprint _shopBlueprint;
    [Inject] readonly IAPManager _iapManager;

    public override void BuyProduct(int idShopProduct) => Take(idShopProduct);

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        if (product is not ShopInAppProduct) return null;
        var (cash, bonus, _) = _shopBlueprint.CashExchange(product.ID);
        bool isFirst = _userRecordManager.GetPaidTimesAtCashPackage(product.ID) < 1;
        // With 100 cash and a bonus of 20, the first purchase promises 100 extra and later ones
        // 20.
        return new InfoInAppModel { title = ScriptLocalization.shop, id = product.ID, amount = cash, saleAmount = isFirst ? cash : bonus };
    }

    public virtual void RefreshShop()
    {
        // The place in the array becomes the product ID, so the cards must be in the order of the
        // table.
        for (int i = 0; i < _cashProducts.Length; i++) _cashProducts[i].Init(this, i);
    }

    protected override void OnCreated()
    {
        Listen<ChangeLanguageSignal>(RefreshShop);
        _iapManager.OnPurchaseSuccess += RefreshShop;
        RefreshShop();
    }

    protected override void OnDestroyed() => _iapManager.OnPurchaseSuccess -= RefreshShop;

    void Take(int product)
    {
        // Without a successful take, or without a FlyManager, no cash flies to the meter.
        if (!_iapManager.Take(new Offer(OfferKind.CashPack, product)) || !FlyManager.Exists) return;
        FlyManager.Instance.ShowFlyToMeter(Currency.Cash, ((UIRect)_cashProducts[product].Transform).Centre.At(0));
    }
}
