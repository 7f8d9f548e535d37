using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The shop over a screen from which one cannot go to the tabs of home. Who comes here is short of money.</summary>
[ScreenInfo("ScreenShop")]
public sealed class ScreenShopPresenter(SignalBus signalBus) : BaseScreenPresenter<ScreenShopView>(signalBus)
{
    public override void BindData() => View.Shop.ChooseTabImmediately((int)ShopTab.Resource);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BackBtn.OnClick.Add(CloseView);
    }
}

public sealed class ScreenShopView : BaseView
{
    [Setting] public PanelShop Shop { get; private set; }
    [Setting] public Button BackBtn { get; private set; }
}
