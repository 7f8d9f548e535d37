/*
 * Puts the cash page in a popup, refreshes it when data is bound, and closes on the button or
 * after a purchase.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Cash over whatever the player is short of it for.</summary>
[PopupInfo("ShopGem", isCloseWhenTapOutside: true)]
public sealed class ShopGemPresenter(SignalBus signalBus, IAPManager iapManager) : BasePopupPresenter<ShopGemView>(signalBus)
{
    public override void BindData()
    {
        iapManager.OnPurchaseSuccess += CloseView;
        View.GemShop.RefreshShop();
    }

    public override void Dispose()
    {
        // Undoes the subscription from BindData, so that the manager no longer calls or holds on
        // to a popup that is gone.
        iapManager.OnPurchaseSuccess -= CloseView;
        base.Dispose();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButton.OnClick.Add(CloseView);
    }
}

public sealed class ShopGemView : BaseView
{
    [Setting] public GemShop GemShop { get; private set; }
    [Setting] public Button CloseButton { get; private set; }
}
