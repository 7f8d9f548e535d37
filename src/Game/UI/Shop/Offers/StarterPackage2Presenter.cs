/*
 * Names StarterPack2 as the offer and leaves the rest to the base presenter.
 */
namespace Drellix.Game.UI.Shop;

[PopupInfo("StarterPackage2", isCloseWhenTapOutside: true)]
public sealed class StarterPackage2Presenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.StarterPack2);
}
