/*
 * Runs a panel that lists one kind of equipment, shows a chosen item on a card, and fits, removes
 * or upgrades it for the vehicle in SlotCar. BindData subscribes to the signals and calls
 * LoadData, which fills the list, then the card, then the buttons. The select button only fires a
 * signal; the handlers here apply it through ItemInfo and load everything again. The card holds
 * the current item, read as CurrentID, and _opened tells whether there is anything to close.
 * Subclasses supply Kind and ItemInfo and extend the virtual steps.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Fits the vehicle of a slot with one kind of equipment, and improves it.</summary>
public abstract class BaseEquipmentPresenter<TView>(
    SignalBus signalBus, UserRecordManager userRecordManager, Till till, PlayerVehicleBlueprint playerVehicleBlueprint)
    : BaseScreenPresenter<TView, SlotModel>(signalBus), IItemFinder, IRehearsing
    where TView : BaseEquipmentView
{
    /// <summary>
    /// One instance is used again for each closing; only slotCar is set before it is fired.
    /// </summary>
    readonly EquipmentCarSignal _equipmentCarSignal = new() { itemType = ItemType.Car };

    /// <summary>Null while the panel is closed.</summary>
    SlotModel? _opened;

    public Button GetBackBtn => View.BackBtn;

    protected abstract ItemType Kind { get; }

    protected abstract IItemInfo ItemInfo { get; }

    protected UserRecordManager UserRecordManager => userRecordManager;

    protected PlayerVehicleRecord Vehicle => playerVehicleBlueprint[userRecordManager.GetVehicleIDAtSlot(SlotCar)];

    protected int SlotCar { get; private set; }

    protected int CurrentID => View.ItemInfo.CurrentID;

    EquipmentOrder Order => View.World.Part<EquipmentOrder>();

    public void MoveScrollWithMapID(int mapID) => View.ItemScrollView.MoveScrollViewToMapID(mapID);

    public BaseItem? GetItemWithMapID(int mapID) => View.ItemScrollView.GetItemWithMapID(mapID);

    /// <summary>
    /// Null unless the card shows this very item and the button can be used.
    /// </summary>
    public Button? GetFitButton(int mapID) => mapID == CurrentID && View.SelectBtn is { IsOff: false } button ? button : null;

    /// <summary>
    /// Fills the panel without a model. _opened stays as it was, so a panel that was only rehearsed
    /// has nothing to close.
    /// </summary>
    public void Rehearse()
    {
        SlotCar = Math.Max(0, GarageSelection.SlotToShow(userRecordManager));
        LoadData(-1);
    }

    public override void CloseView()
    {
        // The status does not tell: a closed screen counts as hidden as soon as another one is shown.
        if (_opened is null) return;
        // Cleared before the signals go out, so that a listener that closes the panel again ends
        // at the check above.
        _opened = null;
        _equipmentCarSignal.slotCar = SlotCar;
        SignalBus.Fire(_equipmentCarSignal);
        SignalBus.Fire<BackToGarage>();
        base.CloseView();
    }

    /// <summary>Another screen lies above, and nobody sees the vehicle.</summary>
    public override void HideView()
    {
        // Read before base.HideView, which may change the status.
        bool isSeen = ScreenStatus == ScreenStatus.Opened;
        base.HideView();
        if (isSeen && GarageViewer.Exists) GarageViewer.Instance.SetEnableView(false);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        // Also while another screen lies above.
        View.Listen<ChangeTabSignal>(OnChangeTab);
        View.BackBtn.OnClick.Add(CloseView);
        View.ShopBtn.OnClick.Add(OnClick_ShopBtn);
        View.ChangeShopTabBtn.OnClick.Add(OnClick_ShopBtn);
        View.SelectBtn?.OnClick.Add(OnClick_SelectBtn);
        View.UpgradeBtn?.SetListener(OnClick_UpgradeBtn);
        View.StrongestBtn?.OnClick.Add(OnClick_StrongestBtn);
    }

    protected override void BindData(SlotModel model)
    {
        // Comes before the Listen calls, so that binding the panel again does not leave two
        // handlers for one signal.
        Dispose();
        // Vehicle and LoadData below both depend on the slot.
        SlotCar = model.slot;
        Listen<ChangeEquipmentSignal>(OnChangeEquipment);
        Listen<RemoveEquipmentSignal>(OnRemoveEquipment);
        Listen<ChooseEquipmentSignal>(OnChooseEquipment);
        Listen<BackToEquipmentPanel>(Refresh);
        Listen<UpdateInventoryItemSignal>(ListNews);
        View.NameCar.Text = LocalizationManager.GetTranslation(Vehicle.Name);
        if (GarageViewer.Exists) GarageViewer.Instance.LeaveTurntable();
        // Back from another screen, the player finds the item that he left.
        LoadData(model == _opened ? CurrentID : -1);
        // Set only now, because the line above still needs the model of the last opening.
        _opened = model;
    }

    protected virtual List<Data> MakeList(int mapID) => ItemInfo.LoadData(mapID);

    /// <param name="mapID">The item to show; -1 for the one with which the list begins, if any, else for what is fitted.</param>
    protected void LoadData(int mapID)
    {
        LoadList(mapID);
        // With -1 the list decides: if it has chosen item 12, the card shows 12. If it has chosen
        // nothing, the card looks up what the slot holds, which may again be -1.
        int shown = mapID < 0 ? View.ItemScrollView.ChosenID : mapID;
        if (shown < 0) View.ItemInfo.ShowInfoWithSlot(SlotCar);
        else View.ItemInfo.ShowInfoWithMapID(shown);
        // Uses CurrentID rather than shown, because the card may just have found the item through
        // the slot.
        ShowInfoUpdate(CurrentID);
    }

    /// <summary>
    /// Leaves the card and its buttons alone, so a caller can list again without changing the item
    /// shown.
    /// </summary>
    protected void LoadList(int mapID)
    {
        View.ItemScrollView.LoadData(MakeSortedList(mapID));
        ShowLength();
    }

    /// <summary>What the buttons offer for the item.</summary>
    protected virtual void ShowInfoUpdate(int mapID)
    {
        ShowSelection(mapID);
        if (View.UpgradeBtn is not { } button) return;
        // Without an item there is no price or level to ask for.
        if (mapID < 0) ShowNothing(button, "upgrade");
        else ShowPrice(button, ItemInfo.GetResourceUpgrade(mapID), ItemInfo.GetCurrentLevel(mapID) >= ItemInfo.GetMaxLevel(mapID));
    }

    /// <param name="term">What the button would do.</param>
    protected void ShowNothing(BaseUpgradeButton button, string term)
    {
        button.SetUpgradable(false);
        button.SetText(LocalizationManager.GetTranslation(term), false);
        View.GroupButtonChanger?.OnChangeLanguage();
    }

    protected void ShowPrice(BaseUpgradeButton button, ResourceRecord price, bool isMax)
    {
        button.SetGrayColor(true);
        button.SetText(price.Amount, userRecordManager.GetResourceWithType(price.Type, price.ItemID));
        button.SetResourceIcon(price.Type, price.ItemID);
        // Follows the price, so that at the highest level SetMax has the last word on the button.
        if (isMax) button.SetMax();
        // The buttons share one size of type, which has to be worked out again after a text has
        // changed.
        View.GroupButtonChanger?.OnChangeLanguage();
    }

    /// <summary>Takes the price of an improvement that succeeds. Otherwise it says what is missing, and takes nothing.</summary>
    protected bool Buy(ResourceRecord price, bool isMax, string where, Func<bool> improve)
    {
        // Checked before the till is asked, so an item at its highest level costs nothing.
        if (isMax)
        {
            ToastManager.Say(ScriptLocalization.max_upgrade);
            return false;
        }
        if (!till.Buy([price], where, null, improve, () => till.ShowNotEnough(price, CloseView))) return false;
        AudioManager.Play2DSfx("ui_equip_upgrade");
        return true;
    }

    protected virtual void OnRemoveEquipment(RemoveEquipmentSignal signal)
    {
        ItemInfo.RemoveEquipment(SlotCar);
        LoadData(-1);
    }

    /// <summary>The item is not new any more.</summary>
    protected virtual void Inspect(int mapID)
    {
    }

    /// <param name="level">The one before, from 0.</param>
    protected virtual void OnUpgraded(int mapID, int level)
    {
    }

    List<Data> MakeSortedList(int mapID)
    {
        var data = MakeList(mapID);
        // Without the button the list keeps the order that MakeList gave it.
        if (View.StrongestBtn is not { } button) return data;
        button.Chosen = Order.IsByStrength;
        return button.Chosen ? SortByStrength(data, mapID) : data;
    }

    /// <summary>One way to the shop is enough.</summary>
    void ShowLength()
    {
        var list = View.ItemScrollView;
        // IsShort describes the list as loaded, so this has to run after each loading.
        View.ChangeShopTabObj.Object.SetActive(list.IsShort);
        View.ShopBtn.Object.SetActive(!list.IsShort);
        View.NothingYet.Object.SetActive(list.Data.Count == 0);
    }

    /// <summary>Something may arrive at any time, such as the gifts of a mail. The first item is shown as if the panel had just opened.</summary>
    void ListNews(UpdateInventoryItemSignal signal)
    {
        // Only additions of this panel's own kind matter here.
        if (signal.Type != Kind || signal.Action != UpdateDataAction.Add) return;
        if (View.ItemScrollView.Data.Count == 0)
        {
            LoadData(-1);
            return;
        }
        // The player may be reading the card, so the list is renewed around the current item and
        // the card is left alone.
        View.ItemScrollView.Renew(MakeSortedList(CurrentID), CurrentID);
        ShowLength();
    }

    /// <summary>What the slot holds stays at the beginning, and what does not fit at the end.</summary>
    List<Data> SortByStrength(List<Data> data, int mapID)
    {
        // False sorts before true, hence descending for the fitted item and ascending for mods
        // that cannot be selected. For slot 2, the item fitted there at level 3 comes before a
        // loose one at level 9, and two at level 9 are ordered by GetDPS. Full ties keep the order
        // of MakeList, as LINQ sorting is stable. Each entry must be a DataEquipment, or Cast
        // throws.
        var items = data.Cast<DataEquipment>().OrderByDescending(item => item.slot == SlotCar)
            .ThenBy(static item => item is DataWeaponMod { canSelect: false })
            .ThenByDescending(item => ItemInfo.GetCurrentLevel(item.MapID))
            .ThenByDescending(item => ItemInfo.GetDPS(item.MapID));
        List<Data> sorted = [.. items];
        // Sorting may have put another item in front, so the choice is made on the sorted list.
        if (mapID < 0) ItemSorting.ChooseFirstItem(sorted);
        return sorted;
    }

    void OnClick_StrongestBtn()
    {
        Order.IsByStrength = !Order.IsByStrength;
        // Starts from the top of the new order; MakeSortedList also updates the look of the
        // button.
        LoadData(-1);
    }

    void ShowSelection(int mapID)
    {
        if (View.SelectBtn is not { } button) return;
        var item = FindListed(mapID);
        // For an item that is not listed this compares null with a number, which gives false.
        bool isFitted = item?.slot == SlotCar;
        button.Text = isFitted ? ScriptLocalization.remove : ScriptLocalization.select;
        button.Style = isFitted ? "danger" : "bone";
        button.IsOff = item is null or DataWeaponMod { canSelect: false };
    }

    ItemData? FindListed(int mapID) => View.ItemScrollView.Data.Find(data => data is ItemData item && item.MapID == mapID) as ItemData;

    void OnClick_SelectBtn()
    {
        if (FindListed(CurrentID) is not DataEquipment item) return;
        if (item is DataWeaponMod { canSelect: false })
        {
            ToastManager.Warn(ScriptLocalization.cannot_equip_mod);
            return;
        }
        // Done before the signal, whose handler builds the list again and should find the item
        // already inspected.
        Inspect(item.MapID);
        // OnRemoveEquipment and OnChangeEquipment below answer these signals, so a signal fired
        // from elsewhere takes the same path.
        if (item.slot == SlotCar) SignalBus.Fire<RemoveEquipmentSignal>();
        else SignalBus.Fire(new ChangeEquipmentSignal { mapID = item.MapID, id = item.id, itemType = item.itemType });
    }

    void OnClick_UpgradeBtn()
    {
        int mapID = CurrentID;
        if (mapID < 0) return;
        // Read before buying, since Upgrade raises it and OnUpgraded is promised the level before.
        int level = ItemInfo.GetCurrentLevel(mapID);
        bool isMax = level >= ItemInfo.GetMaxLevel(mapID);
        // The tag contains ItemInfo.ToString(), so changing that text changes the tag too.
        if (!Buy(ItemInfo.GetResourceUpgrade(mapID), isMax, $"upgrade_{ItemInfo}", () => ItemInfo.Upgrade(mapID))) return;
        OnUpgraded(mapID, level);
        // The card redraws itself on this signal; the list and the buttons are refreshed by the
        // two calls below.
        SignalBus.Fire<UpgradeEquipmentSignal>();
        View.ItemScrollView.RefreshItems();
        ShowInfoUpdate(mapID);
    }

    void OnClick_ShopBtn() => GoToShop((int)View.ShopTab);

    void GoToShop(int tab)
    {
        // Closed first, so that OnChangeTab finds the panel already closed when the next signal
        // arrives.
        CloseView();
        SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = tab });
    }

    void OnChangeEquipment(ChangeEquipmentSignal signal)
    {
        // A refused swap leaves the slot, the list and the card as they are.
        if (!ItemInfo.CheckSwappable(signal.mapID, SlotCar))
        {
            ToastManager.Say(ScriptLocalization.cant_change_using_weapon_to_empty_slot);
            return;
        }
        ItemInfo.ChangeEquipment(signal.mapID, SlotCar);
        LoadData(-1);
    }

    void OnChooseEquipment(ChooseEquipmentSignal signal) => ShowInfo(signal.mapID);

    void ShowInfo(int mapID)
    {
        View.ItemInfo.ShowInfoWithMapID(mapID);
        ShowInfoUpdate(mapID);
    }

    void Refresh(BackToEquipmentPanel signal)
    {
        // Without reloadData the list stays as it is and only the card and the buttons follow
        // mapID.
        if (signal.reloadData) LoadData(signal.mapID);
        else ShowInfo(signal.mapID);
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        // Garage and None leave the panel open; going to any other tab closes it.
        if (signal.targetTab is not (NavigateBtnEnum.Garage or NavigateBtnEnum.None)) CloseView();
    }
}
