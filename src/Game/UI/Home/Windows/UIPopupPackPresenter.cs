using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>Lists the special offers. A tap on one presents it.</summary>
[PopupInfo("UIPopupPack", isCloseWhenTapOutside: true)]
public sealed class UIPopupPackPresenter(SignalBus signalBus, SpecialIAPHandler handler, PackageOffers packages)
    : BasePopupPresenter<UIPopupPack>(signalBus)
{
    List<IAPRecordModel> _offers = [];
    float _lowest;

    public override void BindData()
    {
        _offers = handler.GetPacksOnSale();
        if (_lowest == 0) _lowest = View.Panel.Height;
        View.Panel.Height = _lowest + View.OfferHeight * (Math.Clamp(_offers.Count, 1, View.Offers.Count) - 1);
        for (int i = 0; i < View.Offers.Count; i++)
        {
            var button = View.Offers[i];
            button.Object.SetActive(i < _offers.Count);
            if (i < _offers.Count) button.Text = packages.NameOf(_offers[i]);
        }
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
        for (int i = 0; i < View.Offers.Count; i++)
        {
            int index = i;
            View.Offers[i].OnClick.Add(() => packages.Present(_offers[index]));
        }
    }
}
