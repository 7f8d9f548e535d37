/*
 * Lets several popups sell the same tuning kit pack. The abstract class names the offer, and the
 * sealed ones differ only in the name given to PopupInfo, so a change to the offer reaches them
 * all.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Kits for the tuning maps.</summary>
public abstract class TuningKitPresenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.TuningKitPack);
}

[PopupInfo("TuningPackage", isCloseWhenTapOutside: true)]
public sealed class TuningPackagePresenter(SignalBus signalBus) : TuningKitPresenter(signalBus);

[PopupInfo("SupperSupplyPackage", isCloseWhenTapOutside: true)]
public sealed class SupperSupplyPackagePresenter(SignalBus signalBus) : TuningKitPresenter(signalBus);

[PopupInfo("EvoPackage", isCloseWhenTapOutside: true)]
public sealed class EvoPackagePresenter(SignalBus signalBus) : TuningKitPresenter(signalBus);
