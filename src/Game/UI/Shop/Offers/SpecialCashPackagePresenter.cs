namespace Drellix.Game.UI.Shop;

/// <summary>A case of cash, once a month. Its badge compares it with the largest amount that is always for sale.</summary>
[PopupInfo("SpecialCashPackage", isCloseWhenTapOutside: true)]
public sealed class SpecialCashPackagePresenter(SignalBus signalBus, ShopBlueprint shop) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.MonthlySpecialCashPack);

    protected override void BindData(BasePackageModel model)
    {
        base.BindData(model);
        int largest = shop.GetTotalCashExchange(shop.CountCashExchange - 1, isFirstPurchase: false);
        View.SaleImage!.SetSaleText(_iapManager.ContentsOf(Offer)[0].Amount * 100 / largest - 100);
    }

    protected override void OnPurchaseSuccess() => ShowCash();
}
