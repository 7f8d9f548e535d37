/*
 * Offers one vehicle for money, or tells from which campaign level it comes. BindData stores the
 * vehicle in _id, and the price, the texts and both answers follow from that. Yes pays, adds the
 * vehicle, opens the window that presents it, fires the signal and closes, in this order. No
 * starts a test drive.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Garage;

/// <summary>Sells a vehicle, or lets the player drive it first. Who has too little money is led to the shop.</summary>
[PopupInfo("UnlockVehicle", isCloseWhenTapOutside: true)]
public sealed class UnlockCWPresenter(
    SignalBus signalBus, PlayerVehicleBlueprint playerVehicleBlueprint, VehicleSO vehicleSo, UserRecordManager userRecordManager,
    IScreenManager screenManager, TestDrive testDrive, Till till)
    : ConfirmWindowBasePresenter<UnlockCWView, UnlockVehicleCWModel>(signalBus)
{
    const string Where = "unlock_vehicle";

    /// <summary>
    /// One instance is fired for each sale with its vehicleID overwritten, so a listener should
    /// read the number at once and not keep the signal.
    /// </summary>
    readonly UnlockSuccessSignal _unlockSuccessSignal = new();

    int _id;

    /// <summary>
    /// Looked up through _id at each use, so _id must be set before this or IsByLevel is read.
    /// </summary>
    ResourceRecord Price => playerVehicleBlueprint[_id].Price;

    /// <summary>Such a vehicle comes with a level of the campaign and is not for sale; its price tells the level.</summary>
    bool IsByLevel => Price.Amount < 0;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn?.OnClick.Add(ClosePopUpManually);
    }

    protected override void BindData(UnlockVehicleCWModel model)
    {
        base.BindData(model);
        _id = model.vehicleID;
        var (price, texts) = (Price, View.World.Texts);
        // The level case is ruled out first, since a negative amount is no sum that could be paid.
        bool canUnlock = !IsByLevel && userRecordManager.IsEnoughResource(price);
        int owned = userRecordManager.GetResourceWithType(price.Type, price.ItemID);
        View.TmpTitle?.Text = LocalizationManager.GetTranslation(playerVehicleBlueprint[_id].Name);
        View.TmpTitle?.Object.Show();
        View.TmpYesBtn.Text = IsByLevel ? ScriptLocalization.confirm : canUnlock ? ScriptLocalization.yes : ScriptLocalization.get_cash_;
        // An amount of -12 names level 12. With a price of 500 and 320 owned, the text asks for
        // 180 more.
        View.TmpContent.Text = IsByLevel ? texts.Format("unlock_vehicle_at_lv_x", -price.Amount)
            : canUnlock ? ScriptLocalization.do_you_want_unlock_item : texts.Format("need_more", price.Amount - owned);
        View.VisualImg.Icon = vehicleSo.GetItemWithID(_id);
        View.VisualImg.Object.SetActive(View.VisualImg.Icon is not null);
        View.PricePanel.Object.SetActive(!IsByLevel);
        View.TmpPrice.Text = texts.Format("price_x", UIServices.ToResourceText(price));
    }

    protected override void OnClick_Yes()
    {
        // There is nothing to pay for a vehicle that comes by level or is already owned, so Yes
        // only closes the window.
        if (IsByLevel || userRecordManager.IsVehicleInInventory(_id))
        {
            CloseView();
            return;
        }
        // If the purchase fails nothing is given, and this method leaves the window open.
        if (!till.Buy([Price], Where, $"vehicle_{_id}", notEnough: () => screenManager.OpenScreen<ShopGemPresenter>())) return;
        userRecordManager.AddVehicleToInventory(_id, playerVehicleBlueprint[_id].StartingLevel, Where);
        AudioManager.Play2DSfx("ui_item_unlock");
        screenManager.OpenScreen<ReceiveVehiclePresenter, VehicleModel>(new VehicleModel { vehicleID = _id });
        _unlockSuccessSignal.vehicleID = _id;
        // Fired after the vehicle is in the inventory, so that listeners find it there.
        SignalBus.Fire(_unlockSuccessSignal);
        CloseView();
    }

    protected override void OnClick_No() => testDrive.Begin(_id);
}

public sealed class UnlockCWView : ConfirmWindowBaseView
{
    [Setting] public Button? CloseBtn { get; private set; }
    [Setting] public TextWidget TmpContent { get; private set; }
    [Setting] public TextWidget TmpPrice { get; private set; }
    [Setting("Holds the price.")] public UIRect PricePanel { get; private set; }
    [Setting("Caption of the button that buys.")] public TextWidget TmpYesBtn { get; private set; }
    [Setting] public Image VisualImg { get; private set; }
}
