using Drellix.Game.UI.Base;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.Battle.Level;

/// <summary>
/// Leads a test drive: what is tried fights alone, at one fixed level, and hardly anything can stop it. At home its window opens again.
/// </summary>
public sealed class TrailerController : Component
{
    /// <summary>Slot of the squad that the tried item takes, and its level, from 0.</summary>
    const int Slot = 0, TriedLevel = 9;

    const float ExtraHealth = 1_000_000;

    /// <summary>The page of the shop that sells drones.</summary>
    const int DroneTab = (int)ShopTab.Drone;

    [Setting("Drops in what is tried.")] PlayerSpawnerCustom _custom;
    [Inject] readonly SignalBus _bus;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly UserRecordManager _recordManager;
    [Inject] readonly PlayerDroneBlueprint _droneBlueprint;

    protected override void OnCreated()
    {
        var tried = _tracker.TrySelection;
        AddScreenBack(tried.VehicleID, tried.DroneID);
        // A drone alone flies beside the first vehicle, and whoever asks for the vehicle must find it.
        if (tried.VehicleID < 0) _tracker.SetTrySelection(0, tried.WeaponID, tried.DroneID);
    }

    protected override void OnStarted()
    {
        int vehicle = _tracker.TrySelection.VehicleID, drone = _tracker.TrySelection.DroneID;
        _squadStats.ChangeSlotIndex(Slot);
        _squadStats.CustomVehicleAtSlot(Slot, vehicle, TriedLevel);
        _squadStats.CustomDroneAtSlot(Slot, Math.Max(0, drone), TriedLevel);
        _squadStats.CalculateFinalStatCustomAtSlot(Slot, vehicle, new float[Enum.GetValues<BuffType>().Length]);
        _squadStats.CurrentTotalStats.Pad(ExtraHealth);
        _bus.Subscribe<PlayerDieSignal>(Lose);
        StartRoutine(DropIn(vehicle, drone));
    }

    /// <summary>The squad of the garage comes back.</summary>
    protected override void OnDestroyed()
    {
        _tracker.ResetSelection();
        _bus.Fire<StatsChangedSignal>();
    }

    static void Lose()
    {
        if (!LevelManager.Instance.IsOver) LevelManager.Instance.State = LevelState.Defeat;
    }

    /// <summary>The card of the garage and its turntable show the vehicle below the window, in its slot if it has one.</summary>
    static void ShowInGarage(int vehicle)
    {
        if (World.Current.Scenes.FindFirst<GaragePanelView>() is not { } garage) return;
        var signals = garage.Container.Resolve<SignalBus>();
        int slot = garage.Container.Resolve<UserRecordManager>().GetSlotByVehicleMapID(vehicle);
        if (slot >= 0)
        {
            GarageSelection.Current.CurrentSlot = slot;
            signals.Fire<BackToGarage>();
            return;
        }
        garage.CarScrollView.SetCurrentItem(vehicle);
        signals.Fire(new ChooseCarSignal { id = vehicle });
    }

    IEnumerator<Wait> DropIn(int vehicle, int drone)
    {
        _custom.PreSetup();
        yield return Wait.For(StartRoutine(_custom.SpawnOne(Slot, vehicle, forceHideGun: false)));
        yield return Wait.For(StartRoutine(_custom.Appear(vehicle, drone)));
    }

    void AddScreenBack(int vehicle, int drone)
    {
        if (vehicle >= 0)
        {
            bool isOwned = _recordManager.IsVehicleInInventory(vehicle);
            var model = new InfoCarModel { vehicleID = vehicle, hideButtons = isOwned };
            _tracker.AddScreenToOpen(typeof(InfoCarPresenter), model, NavigateBtnEnum.Garage, () => ShowInGarage(vehicle));
        }
        else if (drone >= 0 && _droneBlueprint[drone].Price.Amount < 1)
        {
            _tracker.RemoveScreen(typeof(TechLabPresenter));
            _tracker.AddScreenToOpen(typeof(TechLabPresenter), new FocusModel { ID = drone, tab = ItemType.Drone }, NavigateBtnEnum.Base);
        }
        else if (drone >= 0)
        {
            var model = new InfoEquipmentModel { ID = drone, itemType = ItemType.Drone, price = _droneBlueprint[drone].Price, hideButtons = false };
            _tracker.AddScreenToOpen(typeof(InfoShopPresenter), model, NavigateBtnEnum.Shop,
                static () => World.Current.Scenes.FindFirst<PanelShop>()?.ChooseTabImmediately(DroneTab));
        }
    }
}
