/*
 * Holds the claim button and the two sums that CompensatePresenter fills.
 */
namespace Drellix.Game.UI.Home;

public sealed class CompensateView : BaseView
{
    [Setting] public Button ClaimBtn { get; private set; }
    [Setting] public Label GemAmount { get; private set; }
    [Setting] public Label CoinAmount { get; private set; }
}
