/*
 * Spreads the offers now on sale over the fixed places of the view and hides the places left over.
 */
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>Shows all special offers. A tap on one presents it.</summary>
[PopupInfo("UIPopupPack", isCloseWhenTapOutside: true)]
public sealed class UIPopupPackPresenter(SignalBus signalBus, SpecialIAPHandler handler) : BasePopupPresenter<UIPopupPack>(signalBus)
{
    public override void BindData()
    {
        var offers = handler.GetPacksOnSale();
        // Integer division drops the odd offer: 5 offers give 4, and 4 give 4.
        int paired = offers.Count / 2 * 2;
        for (int i = 0; i < View.Offers.Count; i++)
        {
            // With 7 places and 5 offers, places 0 to 3 show offers 0 to 3, 4 and 5 are hidden,
            // and the wide place 6 shows offer 4.
            bool isLast = i == View.Offers.Count - 1, isShown = isLast ? paired < offers.Count : i < paired;
            View.Offers[i].Object.SetActive(isShown);
            if (isShown) View.Offers[i].Show(isLast ? offers[^1] : offers[i]);
        }
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
    }
}
