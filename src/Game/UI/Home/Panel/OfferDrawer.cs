using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>The special offers of the moment, while there are any. What finds no place is in the list behind the last button.</summary>
public sealed class OfferDrawer : Component
{
    [Setting("The places, from left to right.")] DrawerOffer[] _offers = [];
    [Setting("Takes the last place when there are more offers than places.")] UIRect _more;

    [Setting("Room of an offer, in canvas units.")] float _pitch = 162;

    [Inject] readonly SpecialIAPHandler _handler;

    protected override void OnStarted()
    {
        Listen<RefreshPackage>(Refresh);
        // It is hidden while there is no offer, so it cannot put this off.
        Listen<DayChangedSignal>(Refresh);
        Listen<ChangeLanguageSignal>(Refresh);
        Refresh();
    }

    void Refresh()
    {
        var packs = _handler.GetPacksOnSale();
        Object.SetActive(packs.Count > 0);
        bool isMore = packs.Count > _offers.Length;
        int shown = isMore ? _offers.Length - 1 : packs.Count;
        _more.Object.SetActive(isMore);
        Get<LeftFoldArea>()!.Cover(_pitch * Math.Max(0, _offers.Length - packs.Count));
        for (int i = 0; i < _offers.Length; i++)
        {
            _offers[i].Object.SetActive(i < shown);
            if (i < shown) _offers[i].Show(packs[i]);
        }
    }
}
