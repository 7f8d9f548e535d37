/*
 * Sells the base expansion pack and shows what came of it when BuyBaseExpansionPackSignal arrives,
 * since that signal carries the resources. The override for a successful purchase is empty, so the
 * result is shown from the signal alone.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>People and stock for the base.</summary>
[PopupInfo("PackageBase", isCloseWhenTapOutside: true)]
public sealed class PackageBasePresenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.BaseExpansionPack);

    protected override void BindData(BasePackageModel model)
    {
        base.BindData(model);
        Listen<BuyBaseExpansionPackSignal>(OnBought);
    }

    /// <summary>The signal tells who has come.</summary>
    protected override void OnPurchaseSuccess()
    {
    }

    void OnBought(BuyBaseExpansionPackSignal signal) => ShowResult(signal.resources);
}
