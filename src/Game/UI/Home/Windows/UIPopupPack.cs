namespace Drellix.Game.UI.Home.Windows;

public sealed class UIPopupPack : BaseView
{
    [Setting] Button _btnBack;
    [Setting("A button for each offer, up to their number; the rest stays hidden.")] Button[] _offers = [];

    public Button BtnBack => _btnBack;

    public IReadOnlyList<Button> Offers => _offers;
}
