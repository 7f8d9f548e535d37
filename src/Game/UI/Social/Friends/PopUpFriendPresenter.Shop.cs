/*
 * Sells products for friend points. Buy checks limit and points, passes through the till and lets
 * Order wait for the trade, after which rows and points are drawn again.
 */
namespace Drellix.Game.UI.Social;

// What friend points buy.

public sealed partial class PopUpFriendPresenter
{
    public int BoughtOf(FriendShopRecord product) => trade.BoughtOf(product);

    /// <summary>
    /// A limit of 0 never sells out; a limit of 3 does at the third purchase.
    /// </summary>
    public bool IsSoldOut(FriendShopRecord product) => product.LimitWeekly > 0 && BoughtOf(product) >= product.LimitWeekly;

    public bool CanPay(FriendShopRecord product) => Friends.FriendPoint >= product.Price.Amount;

    /// <param name="bought">The player has the product now.</param>
    public void Buy(FriendShopRecord product, Action bought)
    {
        if (_requests.IsBusy) return;
        if (IsSoldOut(product) || !CanPay(product))
        {
            // A product that is both sold out and too dear is reported as sold out.
            ToastManager.Warn(IsSoldOut(product) ? ScriptLocalization.friend_product_limited : ScriptLocalization.friend_point_insufficient);
            return;
        }
        till.Close(() =>
        {
            Order(product, bought);
            return true;
        });
    }

    void Order(FriendShopRecord product, Action bought)
    {
        var answered = _requests.Wait();
        trade.Buy(product, isDone =>
        {
            // Once the wait no longer counts, the outcome is neither celebrated nor drawn.
            if (!answered()) return;
            if (isDone) bought();
            else ToastManager.Warn(ScriptLocalization.server_timedout);
            View.ShopScrollView.RefreshActiveCellView();
            VisualFriendPointChanged();
        });
    }

    void ShowShop() => View.ShopScrollView.LoadData([.. shopTable.Select(product => new FriendShopCellData { presenter = this, product = product })]);
}
