/*
 * Shows one row of the special shop and sells it through SpecialGoods, which gives both the
 * description and the purchase. The model brings only the id of the row; name, amount, price and
 * pictures are looked up at each binding.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Sells an amount of something. It stays open, for whoever wants more.</summary>
[PopupInfo("InfoResourceShop", isCloseWhenTapOutside: true)]
public sealed class InfoResourceShopPresenter(SignalBus signalBus, SpecialGoods goods)
    : ConfirmWindowBasePresenter<InfoResourceShopView, InfoSpecialShopModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(ClosePopUpManually);
    }

    protected override void BindData(InfoSpecialShopModel model)
    {
        base.BindData(model);
        var shown = goods.Describe(model.ID);
        View.TmpTitle!.Text = ScriptLocalization.information;
        View.TmpTitle.Object.Show();
        View.TmpName.Text = $"{shown.amount} {shown.tmpName}";
        View.TmpPrice.Text = $"{UIServices.ToIconResource(shown.price)} {shown.price.Amount}";
        View.VisualImg.Icon = shown.visualImg;
        View.ClassImg.Icon = shown.classImg;
        View.ClassImg.Object.SetActive(shown.classImg is not null);
    }

    /// <summary>
    /// Nothing closes the popup after a purchase. ClosePopUpManually is only handed on, to make way
    /// when the player leaves to get what is missing.
    /// </summary>
    protected override void OnClick_Yes() => goods.Buy(Model!.ID, View.VisualImg.Rect, ClosePopUpManually);
}

public sealed class InfoResourceShopView : ItemShopView
{
    [Setting("The class of damage, where there is one.")] public Image ClassImg { get; private set; }
}
