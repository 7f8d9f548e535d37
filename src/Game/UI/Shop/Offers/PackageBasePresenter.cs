namespace Drellix.Game.UI.Shop;

/// <summary>People and stock for the base.</summary>
[PopupInfo("PackageBase", isCloseWhenTapOutside: true)]
public sealed class PackageBasePresenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.BaseExpansionPack);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ListenWhileOn<BuyBaseExpansionPackSignal>(signal => ShowResult(signal.resources));
    }

    /// <summary>The signal tells who has come.</summary>
    protected override void OnPurchaseSuccess()
    {
    }
}
