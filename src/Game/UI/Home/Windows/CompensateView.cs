namespace Drellix.Game.UI.Home;

public sealed class CompensateView : BaseView
{
    [Setting] Button _claimBtn;
    [Setting] Label _gemAmount, _coinAmount;

    public Button ClaimBtn => _claimBtn;

    public Label GemAmount => _gemAmount;

    public Label CoinAmount => _coinAmount;
}
