/*
 * Shows one product with its amount and price in a confirm window, on top of what the base window
 * does. OnViewReady connects the close button, and BindData writes the values of the model into
 * the view.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Asks once more before something is exchanged.</summary>
[PopupInfo("BuyProductCW", isCloseWhenTapOutside: true)]
public sealed class BuyProductCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<BuyProductCWView, InfoInAppModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(ClosePopUpManually);
    }

    protected override void BindData(InfoInAppModel model)
    {
        base.BindData(model);
        // The window must have a title object, since the nullable field is used here without a
        // check.
        View.TmpTitle!.Text = ScriptLocalization.information;
        View.TmpTitle.Object.Show();
        View.ImageProduct.ShowProductWithId(model.id);
        View.TmpAmount.Write(model.amount);
        // F0 rounds to whole numbers, so 120 is written as "120" behind the icon.
        View.TmpPrice.Text = $"<sprite=2> {model.price:F0}";
    }
}

public sealed class BuyProductCWView : ConfirmWindowBaseView
{
    [Setting] public Button CloseBtn { get; private set; }
    [Setting] public TextWidget TmpAmount { get; private set; }
    [Setting] public ImageProduct ImageProduct { get; private set; }
    [Setting("Its icons are the sheet of currencies.")] public TextWidget TmpPrice { get; private set; }
}
