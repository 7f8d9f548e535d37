/*
 * Carries the common course of the popups that sell one piece of equipment. BindData writes title,
 * buttons and price and calls Show, where the subclass fills in the rest. On a yes, the till takes
 * the price from the model and the Goods of the subclass, and the receiver then presents what was
 * bought.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The base of the popups that describe something to fit into a vehicle, and sell it.</summary>
public abstract class ItemShopPresenter<TView>(SignalBus signalBus, Till till, ReceiveResourceManager receiver)
    : ConfirmWindowBasePresenter<TView, InfoEquipmentModel>(signalBus) where TView : ItemShopView
{
    /// <summary>What is bought, new.</summary>
    protected abstract ResourceRecord Goods { get; }

    /// <summary>Names the purchase, for the statistics.</summary>
    protected abstract string Where { get; }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(ClosePopUpManually);
    }

    protected override void BindData(InfoEquipmentModel model)
    {
        base.BindData(model);
        View.TmpTitle!.Text = ScriptLocalization.information;
        View.TmpTitle.Object.Show();
        View.ButtonGroup.Object.SetActive(!model.hideButtons);
        Show(model.ID);
        View.TmpPrice.Text = $"{UIServices.ToIconResource(model.price)} {model.price.Amount}";
    }

    protected abstract void Show(int id);

    protected override void OnClick_Yes()
    {
        AudioManager.Play2DSfx("ui_buy_equip");
        // Goods makes a new record at each read, from Model. It is read once, before the view
        // closes, so that the record bought is also the one presented.
        var goods = Goods;
        // When the purchase fails the popup stays open, unless the till calls the closing action.
        if (!till.Buy(Model!.price, goods, Where, ClosePopUpManually)) return;
        CloseView();
        receiver.ShowReceive(goods, default, compensate: false);
    }
}

public class ItemShopView : ConfirmWindowBaseView
{
    [Setting] public Button CloseBtn { get; private set; }
    [Setting("Holds the ways to buy and to try.")] public UIRect ButtonGroup { get; private set; }
    [Setting] public TextWidget TmpName { get; private set; }
    [Setting("On the button that buys.")] public TextWidget TmpPrice { get; private set; }
    [Setting] public Image VisualImg { get; private set; }
}
