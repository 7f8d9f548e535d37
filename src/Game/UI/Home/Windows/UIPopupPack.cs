namespace Drellix.Game.UI.Home;

public sealed class UIPopupPack : BaseView
{
    [Setting] Button _btnBack;
    [Setting("Places for pairs of offers, then a wide one for the last of an odd number. The rest stays hidden.")] DrawerOffer[] _offers = [];

    public Button BtnBack => _btnBack;

    public IReadOnlyList<DrawerOffer> Offers => _offers;
}
