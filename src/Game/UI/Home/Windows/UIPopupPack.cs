namespace Drellix.Game.UI.Home;

public sealed class UIPopupPack : BaseView
{
    [Setting("Made for one offer; it grows with their number.")] UIRect _panel;
    [Setting("Height of each further offer, in canvas units.")] float _offerHeight = 152;
    [Setting] Button _btnBack;
    [Setting("A button for each offer, up to their number; the rest stays hidden.")] Button[] _offers = [];

    public UIRect Panel => _panel;

    public float OfferHeight => _offerHeight;

    public Button BtnBack => _btnBack;

    public IReadOnlyList<Button> Offers => _offers;
}
