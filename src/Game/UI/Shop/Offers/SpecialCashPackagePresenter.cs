/*
 * Sells the monthly cash pack through the base presenter; after a purchase it shows the cash and
 * opens no further screen.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>A case of cash, once a month.</summary>
[PopupInfo("SpecialCashPackage", isCloseWhenTapOutside: true)]
public sealed class SpecialCashPackagePresenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.MonthlySpecialCashPack);

    protected override void OnPurchaseSuccess() => ShowCash();
}
