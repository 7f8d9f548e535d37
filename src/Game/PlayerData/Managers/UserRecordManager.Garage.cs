namespace Drellix.Game.PlayerData.Managers;

// The three squad slots: which vehicle stands in each, and what the slots say about the squad.

public sealed partial class UserRecordManager
{
    /// <summary>Vehicles that a squad holds at most.</summary>
    public const int SlotCount = Records.PlayerData.SlotCount;

    /// <summary>What a change of one slot has changed along, and no signal tells.</summary>
    readonly HashSet<int> _slotsChangedAlong = [], _vehiclesChangedAlong = [];

    VehicleSlot[] Garage => Data.Player.Garage;

    public int GetVehicleMapIDAtSlot(int slot) => SlotAt(slot)?.VehicleMapID ?? -1;

    public int GetVehicleIDAtSlot(int slot) => GetVehicleMapIDAtSlot(slot);

    public int GetSlotByVehicleMapID(int mapID) => FindSlot(ItemType.Car, mapID);

    public int GetNumberVehiclesInSlot() => Garage.Count(slot => slot.VehicleMapID >= 0);

    public int GetNumberUsedVehicles() => GetNumberVehiclesInSlot();

    public int GetNumberUsedWeapons() => Garage.Count(slot => slot.WeaponMapID >= 0);

    public int GetNumberUsedDrones() => Garage.Count(slot => slot.DroneMapID >= 0);

    /// <summary>The next slot with a vehicle.</summary>
    public int GetNextSlotAvailable(int currentSlot)
    {
        for (int slot = Math.Max(currentSlot, -1) + 1; slot < SlotCount; slot++)
            if (Garage[slot].VehicleMapID >= 0) return slot;
        return -1;
    }

    /// <summary>The last slot with a vehicle.</summary>
    public int GetLastSlotAvailable() => Array.FindLastIndex(Garage, slot => slot.VehicleMapID >= 0);

    public int[] GetAvailableVehiclesForPlay() => [.. Garage.Take(SlotCount).Select(slot => slot.VehicleMapID)];

    public bool IsAvailableForPlay() => GetNumberVehiclesInSlot() > 0;

    /// <summary>The slot itself, for the server's copy.</summary>
    public VehicleSlot NwGetVehicleSlotByIndex(int slot) => Garage[slot];

    /// <summary>
    /// The other slots, and the vehicles with another fitting, since it was last asked. An item that is fitted leaves the place where it
    /// was, and the server's copy must not have it in both.
    /// </summary>
    public (int[] Slots, int[] Vehicles) TakeChangedAlong()
    {
        (int[], int[]) changed = ([.. _slotsChangedAlong], [.. _vehiclesChangedAlong]);
        _slotsChangedAlong.Clear();
        _vehiclesChangedAlong.Clear();
        return changed;
    }

    public bool IsSlotUnlocked(int slot) => SlotAt(slot) is { IsUnlock: true };

    /// <summary>Slots open in order.</summary>
    public bool UnlockSlot(int slot)
    {
        if (SlotAt(slot) is not { } target || GetCountAvailableSlot() < slot) return false;
        target.IsUnlock = true;
        SendUpdateVehicleSlotSignal(slot);
        return true;
    }

    public int GetCountAvailableSlot() => GetNotUnlockSlot() is >= 0 and var locked ? locked : SlotCount;

    /// <summary>The first locked slot.</summary>
    public int GetNotUnlockSlot() => Array.FindIndex(Garage, slot => !slot.IsUnlock);

    /// <summary>The first slot counts as open.</summary>
    public int GetLegacyNumberOfSlotUnlocked() => 1 + Garage.Skip(1).Count(slot => slot.IsUnlock);

    /// <summary>Puts a vehicle into a slot; one that stood there takes its place. The equipment stays where it is.</summary>
    public void SetVehicleMapIDAtSlot(int mapID, int slot)
    {
        int source = GetSlotByVehicleMapID(mapID);
        if (SlotAt(slot) is not { } target || !IsVehicleInInventory(mapID) || source == slot) return;
        if (source >= 0) ChangeAlong(source).VehicleMapID = target.VehicleMapID;
        target.VehicleMapID = mapID;
        StatsChanged();
        SendUpdateVehicleSlotSignal(slot);
    }

    public void SetEmptyVehicleMapIDAtSlot(int slot, bool forceUpdateStats)
    {
        if (SlotAt(slot) is not { } target) return;
        target.VehicleMapID = -1;
        Announce(slot, forceUpdateStats);
    }

    /// <summary>Takes a vehicle out of the squad. It keeps its equipment, and the others move up.</summary>
    public void SetEmptySlot(int slot)
    {
        SetEmptyVehicleMapIDAtSlot(slot, false);
        SetEmptyWeaponMapIDAtSlot(slot, false);
        SetEmptyDroneMapIDAtSlot(slot, false);
        SetEmptyAttachmentMapIDsAtSlot(slot, false);
        SetEmptyModMapIDsAtSlot(slot, false);
        SetEmptySkinIDAtSlot(slot);
        ValidateSlots();
        RefreshSlots();
        StatsChanged();
    }

    /// <summary>Moves the squad to the front, each vehicle with all its equipment.</summary>
    public void RefreshSlots()
    {
        int count = 0;
        for (int slot = 0; slot < SlotCount; slot++)
            if (Garage[slot].VehicleMapID >= 0) MoveSquadMember(slot, count++);
        for (int slot = 0; slot < count; slot++)
        {
            int drone = GetDroneMapIDConstrainOfVehicle(Garage[slot].VehicleMapID);
            if (drone != Garage[slot].DroneMapID) SetDroneMapIDAtSlot(drone, slot);
        }
    }

    /// <summary>Each vehicle remembers what its slot holds, so that the equipment stays with it when it leaves the squad.</summary>
    public void ValidateSlots()
    {
        foreach (var slot in Garage)
        {
            if (slot.VehicleMapID < 0) continue;
            if (slot.ModMapIDs is [>= 0 and var mod, ..]) SetModsConstrainToVehicle(slot.VehicleMapID, [mod]);
            SetDroneConstrainToVehicle(slot.VehicleMapID, slot.DroneMapID);
            SetAttachmentsConstrainToVehicle(slot.VehicleMapID, slot.AttachmentMapIDs);
            SetSkinConstrainToVehicle(slot.VehicleMapID, slot.SkinID);
        }
    }

    public void RefreshConstrains() => ValidateSlots();

    /// <summary>Only the first slot is open, with the starter vehicle.</summary>
    public void ResetGarage() => Data.Player.Init();

    public bool IsVehicleSwappable(int mapID, int newSlot) => true;

    VehicleSlot ChangeAlong(int slot)
    {
        _slotsChangedAlong.Add(slot);
        return Garage[slot];
    }

    /// <summary>What a vehicle remembers.</summary>
    ConstrainMapItem? RefitAlong(ConstrainUpgradableItem? vehicle)
    {
        if (vehicle is not null) _vehiclesChangedAlong.Add(vehicle.ID);
        return vehicle?.Constrain;
    }

    VehicleSlot? SlotAt(int slot) => slot is >= 0 and < SlotCount ? Garage[slot] : null;

    void MoveSquadMember(int from, int to)
    {
        if (from == to) return;
        var (source, target) = (Garage[from], Garage[to]);
        target.VehicleMapID = source.VehicleMapID;
        target.WeaponMapID = source.WeaponMapID;
        target.DroneMapID = source.DroneMapID;
        target.SkinID = source.SkinID;
        (target.ModMapIDs, target.AttachmentMapIDs) = (source.ModMapIDs, source.AttachmentMapIDs);
        source.ResetIDs();
        SendUpdateVehicleSlotSignal(from);
        Announce(to, true);
    }

    void Announce(int slot, bool hasNewStats)
    {
        if (hasNewStats) StatsChanged();
        SendUpdateVehicleSlotSignal(slot);
    }
}
