namespace Drellix.Game.UI.Shop;

/// <summary>Kits for the tuning maps.</summary>
[PopupInfo("TuningPackage", isCloseWhenTapOutside: true)]
public sealed class TuningPackagePresenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.TuningKitPack);
}
