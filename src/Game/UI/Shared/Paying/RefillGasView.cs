namespace Drellix.Game.UI.Shared;

public sealed class RefillGasView : BaseView
{
    [Setting] Button _btnBack, _btnCash, _btnAds;
    [Setting("From where the icons fly.")] Image _gasIcon;
    [Setting] Label _tmpDailyLimit, _tmpAmountClaim, _txtCash;

    [Setting("Of the limit once it is reached.")] Colour _noneLeft;

    public Colour NoneLeft => _noneLeft;

    public Button BtnBack => _btnBack;

    public Button BtnCash => _btnCash;

    public Button BtnAds => _btnAds;

    public Image GasIcon => _gasIcon;

    public Label TMPDailyLimit => _tmpDailyLimit;

    public Label TMPAmountClaim => _tmpAmountClaim;

    public Label TxtCash => _txtCash;
}
