namespace Drellix.Game.PlayerData.Managers;

/// <summary>
/// The one way to read and change the player's record. Whatever changes fires a signal or sends its part of the record, so
/// that screens and the server's copy follow; what is refused does neither. Slots are 0 to 2, -1 is no item, and a map id
/// names an owned one. Each field of work has a file of its own.
/// </summary>
public sealed partial class UserRecordManager(SignalBus signalBus, UserRecord record, ILoadData loader, ILocalDataServices store, Container container)
    : IInitializable, IDisposable
{
    /// <summary>The passive of every vehicle that holds its party buff.</summary>
    public const int ID_PARTY_BUFF_IN_VEHICLE_SKILL = 5;

    readonly ResourceBook _resources = new(record, signalBus);
    readonly AddEquipmentSignal _addEquipmentSignal = new();
    readonly RevealItemSignal _revealItemSignal = new();
    readonly UpdateVehicleSlotSignal _updateVehicleSlotSignal = new();
    readonly UpdateInventoryItemSignal _updateInventoryItemSignal = new();

    UserData Data => record.Data;

    /// <summary>Asked for when it is first needed: it needs this manager itself.</summary>
    [field: AllowNull]
    IRecordMirror Mirror => field ??= container.Resolve<IRecordMirror>();

    public void Initialize()
    {
        store.Init();
        loader.Load();
        if (loader.IsFirstLoad()) signalBus.Fire<InitDataSignal>();
        signalBus.Subscribe<DayChangedSignal>(OnDayChanged);
        signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnLoadedBlueprint);
        signalBus.Subscribe<PlayerReplacedSignal>(OnLoadedBlueprint);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<DayChangedSignal>(OnDayChanged);
        signalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(OnLoadedBlueprint);
        signalBus.Unsubscribe<PlayerReplacedSignal>(OnLoadedBlueprint);
    }

    /// <summary>Writes the record to the disk. All other operations change it in memory only.</summary>
    public void Save()
    {
        record.Validate();
        store.Save(LocalLoadData.UserKey, record, force: true);
    }

    /// <summary>Counts changes that the server has to learn of.</summary>
    public void IncreaseSequence(int additional) => record.Other.Sequence += Math.Max(1, additional);

    /// <summary>Takes over the server's count.</summary>
    public void ForceNewSequence(long sequence) => record.Other.Sequence = Math.Max(0, sequence);

    /// <summary>
    /// A new player's record. Only the device id stays, and the count goes on: the old player on another device would else pass for
    /// the newer one, and take this one's place.
    /// </summary>
    public void HardResetData()
    {
        var (deviceID, sequence) = (record.AuthInfo.DeviceID, record.Other.Sequence);
        record.InitInfo();
        record.InitAuthInfo();
        record.InitData();
        record.InitOtherData();
        record.Validate();
        record.AuthInfo.DeviceID = deviceID;
        ForceNewSequence(sequence + 1);
    }

    public void HardReset()
    {
        HardResetInventory();
        ResetGarage();
        HardResetMission();
    }

    public void HardResetInventory()
    {
        Data.Inventory.HardResetVehicles();
        Data.Inventory.HardResetWeapons();
        Data.Inventory.ResetDroneLevels();
    }

    public void HardResetMission() => Data.Mission.Missions = [];

    /// <summary>Mends what only the tables can tell, and catches up with the days since the last run.</summary>
    void OnLoadedBlueprint()
    {
        // The newer game that has the rest will want it back.
        if (!FitToTables()) Guard.Run(store.KeepBackup);
        ValidateVehicles();
        ValidateSlots();
        ValidateEquipments();
        RefreshFreeTickets();
        BeginDay();
    }

    void OnDayChanged()
    {
        Log.Info("Day change in user");
        BeginDay();
        // Their day is noted when the player next comes to the missions: the server hears of it first.
        if (CanRefreshFreeTicket()) ResetMissionTicketTimesToday();
    }

    /// <summary>At midnight, or when the player comes back. Changes nothing on a day that has begun before.</summary>
    void BeginDay()
    {
        if (CanRefreshEnergyRefill()) ResetEnergyBoughtTimes();
        if (CanRefreshAdsPackToView()) ResetAdsPackViewTimesToday();
        if (CanRefreshDailyAdsPackToView()) ResetDailyAdsPackViewTimesToday();
        MendDailyCounts();
        MendLoginTimes();
        MendAttendance();
        if (CanCheckMonthlyLogin()) RefreshMonthlyLoginReward();
    }

    void SendNwUpdateInventoryItemSignal(ItemType type, UpdateDataAction action, int mapID)
    {
        (_updateInventoryItemSignal.Type, _updateInventoryItemSignal.Action, _updateInventoryItemSignal.MapID) = (type, action, mapID);
        signalBus.Fire(_updateInventoryItemSignal);
    }

    void SendUpdateVehicleSlotSignal(int slot)
    {
        _updateVehicleSlotSignal.Slot = slot;
        signalBus.Fire(_updateVehicleSlotSignal);
    }

    void StatsChanged() => signalBus.Fire<StatsChangedSignal>();
}
