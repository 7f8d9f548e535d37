namespace Drellix.Game.UI.Home;

public sealed class UIPopupPack : BaseView
{
    [Setting] Button _btnBack;
    [Setting("A place for each offer, up to their number; the rest stays hidden.")] DrawerOffer[] _offers = [];

    public Button BtnBack => _btnBack;

    public IReadOnlyList<DrawerOffer> Offers => _offers;
}
