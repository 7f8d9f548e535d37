using PlayerRecord = Drellix.Game.PlayerData.Records.PlayerData;

namespace Drellix.Game.Battle.Combat;

/// <summary>
/// What the squad can do, from everything that is fitted, learned and built: a total for each of its slots, which battles read
/// and change. It is computed anew whenever the player changes something about the squad, but never during a battle.
/// </summary>
public sealed partial class SquadStats(SignalBus signalBus, UserRecordManager player, IndexDriver indexer, BasementRecordManager basement)
    : IInitializable, IDisposable
{
    const int SlotCount = PlayerRecord.SlotCount;

    readonly VehicleStats?[] _vehicles = new VehicleStats?[SlotCount];
    readonly DroneStats?[] _drones = new DroneStats?[SlotCount];
    readonly AttachmentStats?[] _attachments = new AttachmentStats?[SlotCount];

    bool _isFighting, _isOutdated;

    /// <summary>By slot; null where no vehicle stands.</summary>
    public TotalStats?[] Totals { get; } = new TotalStats?[SlotCount];

    /// <summary>The slot of the vehicle on the field.</summary>
    public int CurrentSlot { get; private set; }

    public TotalStats CurrentTotalStats => Totals[CurrentSlot]!;

    public DroneStats? CurrentDroneStats => _drones[CurrentSlot];

    public void Initialize()
    {
        signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnLoadBlueprint);
        signalBus.Subscribe<StatsChangedSignal>(UpdateSquad);
        signalBus.Subscribe<VipPointUpdateSignal>(UpdateSquad);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(OnLoadBlueprint);
        signalBus.Unsubscribe<StatsChangedSignal>(UpdateSquad);
        signalBus.Unsubscribe<VipPointUpdateSignal>(UpdateSquad);
    }

    /// <summary>From now on only the battle changes the squad. What the player gets meanwhile counts after it.</summary>
    public void BeginBattle() => _isFighting = true;

    /// <summary>However it was left: the next one begins with the first vehicle again.</summary>
    public void EndBattle()
    {
        _isFighting = false;
        ResetSlotIndex();
        RefreshSquad();
        if (_isOutdated) UpdateSquad();
    }

    public VehicleStats? GetVehicleStatsAtSlot(int slot) => IsSlot(slot) ? _vehicles[slot] : null;

    public TotalStats? GetTotalStatsAtSlot(int slot) => IsSlot(slot) ? Totals[slot] : null;

    public TotalStats? GetTotalStatsCurrentVehicle() => Totals[CurrentSlot];

    public void ChangeSlotIndex(int index)
    {
        if (IsSlot(index)) CurrentSlot = index;
    }

    /// <summary>Back to the first vehicle of the garage.</summary>
    public void ResetSlotIndex() => ChangeSlotIndex(player.GetNextSlotAvailable(-1));

    /// <summary>The first slot with a vehicle that still drives; -1 when there is none.</summary>
    public int GetNextIndexAvailable()
    {
        for (int slot = 0; slot < SlotCount; slot++)
            if (Totals[slot] is { health: > 0 } && player.IsSlotUnlocked(slot) && GetVehicleId(slot) >= 0) return slot;
        return -1;
    }

    /// <summary>Forgets what battles changed and repairs the vehicle.</summary>
    public void RefreshSlot(int slot)
    {
        if (!IsSlot(slot)) return;
        _vehicles[slot]?.Refresh();
        _drones[slot]?.Refresh();
        _attachments[slot]?.Refresh();
        Totals[slot]?.Refresh();
    }

    public void RefreshCurrentSlot() => RefreshSlot(CurrentSlot);

    public void RefreshSquad()
    {
        for (int slot = 0; slot < SlotCount; slot++)
        {
            RefreshSlot(slot);
            if (_vehicleTable.TryGetValue(GetVehicleId(slot), out var vehicle)) Totals[slot]?.UpdateX(vehicle.Charges, vehicle.DamageClass);
        }
    }

    public bool IsVehicleCurrentlyEquipped(int vehicleID) => player.GetSlotByVehicleMapID(vehicleID) == CurrentSlot;

    /// <summary>0 when there is none.</summary>
    public int GetCurrentVehicleId() => Math.Max(0, GetVehicleId(CurrentSlot));

    public int GetCurrentVehicleLevel() => indexer.TryGetLevelOfXBySlot(CurrentSlot, ItemType.Car);

    public WMGunType GetGunTypeOfCurrentVehicle() => _vehicleTable[GetCurrentVehicleId()].DamageClass;

    public VehicleClass GetClassOfCurrentVehicle() => _vehicleTable[GetCurrentVehicleId()].Class;

    /// <summary>Vehicles have no rank that could fall behind.</summary>
    public int GetCurrentVehicleGapRank() => 0;

    public bool IsEquipAllSameClassVehicle(VehicleClass vClass)
    {
        for (int slot = 0; slot < SlotCount; slot++)
            if (GetVehicleId(slot) is >= 0 and var id && _vehicleTable[id].Class != vClass) return false;
        return true;
    }

    /// <summary>The vehicle that fights there, which a mission or try-out may have chosen; -1 for none.</summary>
    int GetVehicleId(int slot) => indexer.TryGetIDBySlot(slot, ItemType.Car);

    static bool IsSlot(int slot) => slot is >= 0 and < SlotCount;
}
