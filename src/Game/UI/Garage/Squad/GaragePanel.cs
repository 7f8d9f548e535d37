/*
 * Runs the garage tab: it turns taps and signals into changes of the squad and redraws slots,
 * card, vehicle list and buttons. Two shared values say what is shown, BaseItem.CurrentSlot and
 * the vehicle on the card, which may be a mere preview that doesn't stand in that slot. ShowSlot
 * sets both and redraws everything, while ShowVehicle changes only the vehicle; both end with the
 * signal that refreshes the enhance dot. OnStarted has to fetch the view and build the helpers
 * before it subscribes, because the handlers use them unchecked.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The garage tab: the squad with its slots, all vehicles, and what makes the chosen one better.</summary>
public sealed class GaragePanel : Component
{
    const int SlotCount = UserRecordManager.SlotCount, LevelsPerStar = VehicleFacts.LevelsPerStar;
    const string UpgradeTerm = "upgrade_vehicle";

    [Inject] readonly SignalBus _signal;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerVehicleBlueprint _vehicles;
    [Inject] readonly SlotBlueprint _slotBlueprint;
    [Inject] readonly VehicleSO _vehicleSo;
    [Inject] readonly Till _till;
    [Inject] readonly EnhanceManager _enhanceManager;

    /// <summary>
    /// These two signals are reused for every firing. A listener that kept the upgrade signal would
    /// see its vehicleID change with the next upgrade.
    /// </summary>
    readonly CheckEnhanceSignal _checkEnhanceSignal = new();
    readonly UpgradeSuccessfulSignal _upgradeSuccessfulSignal = new();
    GaragePanelView _view;
    VehicleListing _listing;
    SlotUnlocking _unlocking;
    bool _isPrepared;

    /// <summary>The vehicle on the card; -1 for an empty slot.</summary>
    public static int CurrentVehicleID
    {
        get => GarageSelection.Current.VehicleID;
        // Vehicles are addressed by map ID and by ID alike: VehicleListing gives both the same
        // number, and this value also indexes _vehicles.
        private set => GarageSelection.Current.VehicleID = value;
    }

    static int Slot => BaseItem.CurrentSlot;

    /// <summary>Shows which slots are open, and what stands in them.</summary>
    public void Tutorial_ForceRefreshUI() => ShowSlots();

    /// <summary>Lists two vehicles before all others, until the player chooses a slot or changes the squad.</summary>
    public void Tutorial_ShowPreFixScrollView(int mapID1, int mapID2) => _view.CarScrollView.LoadData(_listing.MakeWithFirst(mapID1, mapID2));

    protected override void OnStarted()
    {
        _view = Get<GaragePanelView>()!;
        _listing = new VehicleListing(_userRecordManager, _vehicles);
        _unlocking = new SlotUnlocking(_userRecordManager, _slotBlueprint, _screenManager, _till);
        BaseItem.CurrentSlot = 0;
        BindButtons();
        _signal.Subscribe<BackToGarage>(OnBackToGarage);
        _signal.Subscribe<UnlockSuccessSignal>(OnUnlockCar);
        _signal.Subscribe<ChangeCarSignal>(OnChangeCar);
        _signal.Subscribe<RemoveCarPopupSignal>(OnRemovePopup);
        _signal.Subscribe<ChangeTabSignal>(OnChangeTab);
        _signal.Subscribe<ShowInfoCar>(ShowInfo);
        _signal.Subscribe<UpgradeSuccessfulSignal>(OnUpgradeCar);
        _signal.Subscribe<EnhanceSuccessfulSignal>(OnEnhanceCar);
        _signal.Subscribe<ChooseCarSignal>(ChooseItemCar);
        _signal.Subscribe<CheckEnhanceSignal>(ShowEnhanceDot);
        _signal.Subscribe<UpdateInventoryItemSignal>(ListNews);
        // Comes last because ShowSlot fires CheckEnhanceSignal, which reaches ShowEnhanceDot only
        // once that is subscribed.
        ShowSlot(0);
    }

    void BindButtons()
    {
        _view.Slots.SetListener([.. Enumerable.Range(0, SlotCount).Select<int, Action>(slot => () => TapSlot(slot))]);
        _view.UpgradeBtn.SetListener(OnClick_UpgradeBtn);
        _view.EnhanceBtn.OnClick.Add(OnClick_EnhanceBtn);
        _view.SkillBtn.OnClick.Add(OnClick_SkillBtn);
        _view.PowerBtn.OnClick.Add(OnClick_PowerBtn);
        _view.SkinBtn.OnClick.Add(() => ToastManager.Say(ScriptLocalization._feature_coming_soon));
        _view.CarInfo.ModBtn.Button.OnClick.Add(() => OpenEquipmentPanel(ItemType.Mod));
        _view.CarInfo.DroneBtn.Button.OnClick.Add(() => OpenEquipmentPanel(ItemType.Drone));
        _view.CarInfo.AttachmentBtn.Button.OnClick.Add(() => OpenEquipmentPanel(ItemType.Attachment));
    }

    /// <summary>Chooses an open slot; of a locked one it says what it takes to open it.</summary>
    void TapSlot(int slot)
    {
        // Slots open in order, so the number of open ones is also the index of the first locked
        // one. With 2 open, a tap on index 1 shows that slot, index 2 is offered, and index 3 only
        // names slot 3, which is the one before it as the player counts.
        int next = _userRecordManager.GetCountAvailableSlot();
        if (slot < next) ShowSlot(slot);
        else if (slot > next) ToastManager.Say(World.Texts.Format("must_unlock_slot_x_to_unlock_slot", slot));
        else if (_unlocking.Refusal(slot) is { } refusal)
        {
            ToastManager.Say(refusal);
            // Here slot equals next, so slot - 1 is the last open one.
            FallBack(slot - 1);
        }
        else _unlocking.Offer(slot, () => OnSlotUnlocked(slot), () => FallBack(slot - 1));
    }

    /// <summary>To the last slot that is open.</summary>
    void FallBack(int slot)
    {
        // Nothing is redrawn if that slot is already chosen, so a vehicle being previewed stays on
        // the card.
        if (slot != Slot) ShowSlot(slot);
    }

    /// <summary>
    /// Called once the purchase has succeeded. The slot is shown before UnlockSlotSignal goes out,
    /// so listeners find it already chosen.
    /// </summary>
    void OnSlotUnlocked(int slot)
    {
        AudioManager.Play2DSfx("ui_item_unlock");
        ToastManager.Say(ScriptLocalization.succeed);
        ShowSlot(slot);
        _view.CelebrateSlot(slot);
        _signal.Fire<UnlockSlotSignal>();
    }

    /// <summary>Shows a slot with its vehicle, here and on the turntable.</summary>
    void ShowSlot(int slot)
    {
        // Slot and vehicle are set before any drawing, because ShowSlots, ShowInfoUpdate and the
        // listeners of the signals below read them. Setting the vehicle from the slot also ends a
        // preview.
        BaseItem.CurrentSlot = slot;
        CurrentVehicleID = _userRecordManager.GetVehicleMapIDAtSlot(slot);
        ShowSlots();
        _signal.Fire(new EquipmentCarSignal { slotCar = slot, itemType = ItemType.Car });
        _view.CarInfo.ShowInfoCarWithSlot(slot);
        _view.CarInfo.OnChooseCar();
        _view.CarScrollView.LoadData(_listing.Make(slot));
        ShowInfoUpdate();
        _signal.Fire(_checkEnhanceSignal);
    }

    void ShowSlots()
    {
        int open = _userRecordManager.GetCountAvailableSlot();
        // True as soon as one owned vehicle stands in no slot.
        bool isVehicleWaiting = _userRecordManager.GetVehicles().Exists(vehicle => _userRecordManager.GetSlotByVehicleMapID(vehicle.MapID) < 0);
        // Takes the index of the last open slot, not their number: 3 open slots give 2.
        _view.Slots.UnlockButton(open - 1);
        _view.Slots.ChooseButton(Slot);
        for (int slot = 0; slot < SlotCount; slot++)
        {
            int vehicle = _userRecordManager.GetVehicleIDAtSlot(slot);
            _view.Slots.SetImageIcon(vehicle < 0 ? null : _vehicleSo.GetItemWithID(vehicle), slot);
            // Only a slot that is both open and empty is marked; a locked one is empty too, but
            // nothing can be put there yet.
            _view.Slots.SetNotify(slot, vehicle < 0 && slot < open);
            _view.SlotCalls[slot].Object.SetActive(isVehicleWaiting);
            _view.UnlockSlotObjects[slot].Object.SetActive(_unlocking.IsFree(slot));
        }
    }

    /// <summary>What the large button offers for the vehicle on the card.</summary>
    void ShowInfoUpdate()
    {
        var vehicle = _userRecordManager.GetVehicleItemByMapID(CurrentVehicleID);
        // An empty slot shares the upgrade area with owned vehicles. Only a vehicle without a
        // record in the inventory gets the text on how to obtain it.
        if (CurrentVehicleID < 0 || vehicle is not null) _view.ShowUpgrade();
        else _view.ShowLocked(DescribeLock(_vehicles[CurrentVehicleID].Price));
        bool isMax = vehicle is not null && vehicle.Level >= _userRecordManager.GetVehicleMaxLevel(vehicle.ID);
        if (vehicle is null || isMax)
        {
            // There is no cost to compare in these cases, so the button isn't shown as too
            // expensive. OnClick_UpgradeBtn answers a tap with a message if the slot is empty or
            // the highest level is reached.
            _view.UpgradeBtn.SetUpgradable(true);
            if (isMax) _view.UpgradeBtn.SetMax();
            else _view.UpgradeBtn.SetText(ScriptLocalization.upgrade, false);
            return;
        }
        // The record of the present level holds the cost of the step up from it: at level 4 it is
        // record 4 that is paid to reach 5. The return above keeps the highest level from getting
        // here.
        var cost = _vehicles[vehicle.ID].GetLevelRecord(vehicle.Level).UpgradeCost;
        _view.UpgradeBtn.SetUpgradable(_userRecordManager.IsEnoughResource(cost));
        _view.UpgradeBtn.SetText(UIServices.ConvertCurrency(cost.Amount, false), true);
    }

    /// <param name="price">A negative one is the level of the campaign that brings the vehicle.</param>
    string DescribeLock(ResourceRecord price) =>
        price.Amount < 0 ? World.Texts.Format("unlock_vehicle_at_lv_x", -price.Amount) : ScriptLocalization.locked_vehicle;

    void OnClick_UpgradeBtn()
    {
        // HasVehicle speaks up for an empty slot; a vehicle that the player doesn't own ends here
        // without a message.
        if (!HasVehicle() || _userRecordManager.GetVehicleItemByMapID(CurrentVehicleID) is not { } vehicle) return;
        if (vehicle.Level >= _userRecordManager.GetVehicleMaxLevel(vehicle.ID))
        {
            ToastManager.Say(ScriptLocalization.max_upgrade);
            return;
        }
        var cost = _vehicles[vehicle.ID].GetLevelRecord(vehicle.Level).UpgradeCost;
        // The level is raised by the action handed to the till. If Buy returns false, there is no
        // sound, toast or signal.
        if (!_till.Buy([cost], UpgradeTerm, UpgradeTerm, () => _userRecordManager.UpgradeVehicleByMapID(vehicle.MapID))) return;
        AudioManager.Play2DSfx("ui_equip_upgrade");
        // At a multiple of LevelsPerStar the toast is left out, because CarInfo.UpgradeCar then
        // opens the window for the new star.
        if (vehicle.Level % LevelsPerStar != 0) ToastManager.Say(ScriptLocalization.upgrade_vehicle_succeed);
        _upgradeSuccessfulSignal.vehicleID = vehicle.ID;
        // This panel listens to the signal as well: OnUpgradeCar redraws list, card and button, so
        // nothing is redrawn here.
        _signal.Fire(_upgradeSuccessfulSignal);
    }

    void OnClick_EnhanceBtn()
    {
        if (!HasVehicle()) return;
        _screenManager.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(new EnhanceModel
        {
            mapId = CurrentVehicleID,
            itemType = ItemType.Car,
            slot = Slot,
            resetTab = true,
        });
    }

    void OnClick_SkillBtn()
    {
        if (!HasVehicle()) return;
        _screenManager.OpenScreen<SkillInfoPresenter, SkillInfoModel>(new SkillInfoModel { id = CurrentVehicleID, title = ScriptLocalization.ability });
    }

    void OnClick_PowerBtn()
    {
        if (HasVehicle()) ShowInfo(CurrentVehicleID);
    }

    void OpenEquipmentPanel(ItemType type)
    {
        // Equipment goes to the slot, not to the card, so a panel opens only if both show the same
        // vehicle. With vehicle 3 in the slot and an owned vehicle 5 on the card, the player is
        // told that this is a preview. An empty slot is tested first, then a vehicle he doesn't
        // own.
        int fitted = _userRecordManager.GetVehicleMapIDAtSlot(Slot);
        if (fitted < 0) ToastManager.Say(World.Texts.Format("dont_have_vehicle_in_slot_x", Slot + 1));
        else if (!_userRecordManager.IsVehicleInInventory(CurrentVehicleID)) ToastManager.Say(ScriptLocalization.locked_vehicle);
        else if (CurrentVehicleID != fitted) ToastManager.Say(ScriptLocalization.in_preview);
        else if (type == ItemType.Mod) _screenManager.OpenScreen<WeaponModPresenter, SlotModel>(new SlotModel { slot = Slot });
        else if (type == ItemType.Drone) _screenManager.OpenScreen<DronePanelPresenter, SlotModel>(new SlotModel { slot = Slot });
        else _screenManager.OpenScreen<AttachmentPanelPresenter, SlotModel>(new SlotModel { slot = Slot });
    }

    /// <summary>
    /// Gives the message itself, so callers only have to return. Slot + 1 is the number as the
    /// player counts, from 1.
    /// </summary>
    bool HasVehicle()
    {
        if (CurrentVehicleID < 0) ToastManager.Say(World.Texts.Format("dont_have_vehicle_in_slot_x", Slot + 1));
        return CurrentVehicleID >= 0;
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        // Going home puts the choice back to the first slot.
        if (signal.targetTab == NavigateBtnEnum.Home) ShowSlot(0);
        if (signal.targetTab != NavigateBtnEnum.Garage) return;
        // SlotToShow may give a negative number for no slot; the first slot is shown then.
        ShowSlot(Math.Max(0, GarageSelection.SlotToShow(_userRecordManager)));
        if (!_isPrepared) PrepareScreens();
    }

    void PrepareScreens()
    {
        // Set before the work starts, so that coming back to the tab meanwhile doesn't start it a
        // second time.
        _isPrepared = true;
        ScreenPreparation.InTurn(LifeToken,
            _screenManager.PrepareScreen<EnhanceCarPanelPresenter>, _screenManager.PrepareScreen<SkillInfoPresenter>,
            _screenManager.PrepareScreen<WeaponModPresenter>, _screenManager.PrepareScreen<DronePanelPresenter>,
            _screenManager.PrepareScreen<AttachmentPanelPresenter>, _screenManager.PrepareScreen<InfoCarPresenter>,
            _screenManager.PrepareScreen<RankupReviewPresenter>, _screenManager.PrepareScreen<EnhanceEquipmentPanelPresenter>).Forget(this);
    }

    /// <summary>Puts a vehicle into the chosen slot, with the equipment that belongs to it.</summary>
    void OnChangeCar(ChangeCarSignal signal)
    {
        if (!_userRecordManager.IsVehicleSwappable(signal.idCar, Slot))
        {
            ToastManager.Say(ScriptLocalization.cant_change_using_vehicle);
            return;
        }
        // The target is the slot chosen in the panel; signal.currentSlot is where the vehicle
        // stood, -1 if it was outside the squad.
        new VehicleSwap(_userRecordManager).Put(signal.idCar, Slot, signal.currentSlot);
        ShowSlot(Math.Max(0, _userRecordManager.GetSlotByVehicleMapID(signal.idCar)));
    }

    void OnRemovePopup(RemoveCarPopupSignal signal)
    {
        // The squad must keep at least one vehicle, so the last one can't be taken out.
        if (_userRecordManager.GetNumberUsedVehicles() <= 1)
        {
            ToastManager.Say(ScriptLocalization.only_car_using);
            return;
        }
        // The slot is kept in a local because the answer comes later. The callback then empties
        // the slot that was asked about, even if another has been chosen meanwhile.
        int slot = Slot, vehicle = _userRecordManager.GetVehicleIDAtSlot(slot);
        if (vehicle < 0) return;
        _screenManager.OpenScreen<GarageCWPresenter, GarageCWModel>(new GarageCWModel
        {
            title = LocalizationManager.GetTranslation(_vehicles[vehicle].Name),
            tmpContent = ScriptLocalization.currently_use_item_would_like_proceed,
            visualImg = _vehicleSo.GetItemWithID(vehicle),
            callback = isYes =>
            {
                if (!isYes) return;
                _userRecordManager.SetEmptySlot(slot);
                ShowSlot(slot);
            },
        });
    }

    void ShowInfo(ShowInfoCar signal) => ShowInfo(signal.idCar);

    void ShowInfo(int vehicle) =>
        _screenManager.OpenScreen<InfoCarPresenter, InfoCarModel>(new InfoCarModel { vehicleID = vehicle, currentSlot = Slot });

    void ChooseItemCar(ChooseCarSignal signal) => ShowVehicle(signal.id);

    /// <summary>
    /// Leaves the chosen slot and the list as they are, so the card can show a vehicle that isn't
    /// in the slot. OpenEquipmentPanel checks for just that.
    /// </summary>
    void ShowVehicle(int id)
    {
        CurrentVehicleID = id;
        _view.CarInfo.ShowInfoCarWithID(id);
        _view.CarInfo.OnChooseCar();
        ShowInfoUpdate();
        _signal.Fire(_checkEnhanceSignal);
    }

    void OnUpgradeCar(UpgradeSuccessfulSignal signal)
    {
        _view.CarScrollView.RefreshItems();
        // Unlike ShowVehicle, this lets bar and power run up from the values still on the card.
        _view.CarInfo.UpgradeCar(CurrentVehicleID);
        ShowInfoUpdate();
        _signal.Fire(_checkEnhanceSignal);
    }

    void OnUnlockCar(UnlockSuccessSignal signal) => Reload(signal.vehicleID);

    /// <summary>A vehicle may arrive at any time, also the one on the card.</summary>
    void ListNews(UpdateInventoryItemSignal signal)
    {
        // Only a newly added vehicle matters here; other items and other changes are ignored.
        if (signal is not { Type: ItemType.Car, Action: UpdateDataAction.Add, MapID: var vehicle }) return;
        ShowSlots();
        _view.CarScrollView.Renew(_listing.Make(Slot), CurrentVehicleID);
        // The card showed this vehicle as locked until now, so it is drawn again to replace the
        // reason with the upgrade button.
        if (vehicle == CurrentVehicleID) ShowVehicle(vehicle);
    }

    void OnEnhanceCar(EnhanceSuccessfulSignal signal) => Reload(CurrentVehicleID);

    /// <summary>
    /// Goes by the slot, so a vehicle that was being previewed gives way to the slot's own.
    /// </summary>
    void OnBackToGarage(BackToGarage signal) => ShowSlot(Slot);

    void Reload(int vehicle)
    {
        _view.CarScrollView.LoadData(_listing.Make(Slot));
        // The item can be marked only after the new list is loaded, since it is looked for there.
        _view.CarScrollView.SetCurrentItem(vehicle);
        ShowVehicle(vehicle);
    }

    /// <summary>
    /// The panel fires this signal itself once CurrentVehicleID is set, so the dot follows the
    /// vehicle on the card.
    /// </summary>
    void ShowEnhanceDot(CheckEnhanceSignal signal) => _view.EnhanceDot.Object.SetActive(_enhanceManager.CanTune(CurrentVehicleID));
}
