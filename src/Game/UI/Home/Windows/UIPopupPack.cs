/*
 * Holds the close button and the offer places, which the presenter fills by position and of which
 * it treats the last as the wide one.
 */
namespace Drellix.Game.UI.Home;

public sealed class UIPopupPack : BaseView
{
    [Setting] public Button BtnBack { get; private set; }
    [Setting("Places for pairs of offers, then a wide one for the last of an odd number. The rest stays hidden.")] DrawerOffer[] _offers = [];

    public IReadOnlyList<DrawerOffer> Offers => _offers;
}
