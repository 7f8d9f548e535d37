using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>Shows all special offers. A tap on one presents it.</summary>
[PopupInfo("UIPopupPack", isCloseWhenTapOutside: true)]
public sealed class UIPopupPackPresenter(SignalBus signalBus, SpecialIAPHandler handler) : BasePopupPresenter<UIPopupPack>(signalBus)
{
    public override void BindData()
    {
        var offers = handler.GetPacksOnSale();
        for (int i = 0; i < View.Offers.Count; i++)
        {
            View.Offers[i].Object.SetActive(i < offers.Count);
            if (i < offers.Count) View.Offers[i].Show(offers[i]);
        }
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
    }
}
