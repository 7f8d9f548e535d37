/*
 * Fits weapons, drones, skins, mods and attachments into garage slots, and keeps for each vehicle
 * a memory of its fitting in Constrain. Single items go through TryFit and Unfit, while mods and
 * attachments are kept in lists and have their own methods. A fitting method finds where the item
 * is now, takes it away or swaps it there, puts it in the target slot, and then updates the memory
 * of the vehicle in that slot. Announce or StatsChanged comes last, once slots and vehicles agree.
 * An id of -1 stands for an empty place throughout.
 */
namespace Drellix.Game.PlayerData.Managers;

// What is fitted in the slots and on the vehicles. An item is fitted in one place only: where it goes, it leaves the other.

public sealed partial class UserRecordManager
{
    /// <summary>
    /// -1 is the answer for an empty place and for a missing slot alike.
    /// </summary>
    public int GetWeaponMapIDAtSlot(int slot) => SlotAt(slot)?.WeaponMapID ?? -1;

    public int GetWeaponIDAtSlot(int slot) => GetWeaponIDByMapID(GetWeaponMapIDAtSlot(slot));

    public int GetDroneMapIDAtSlot(int slot) => SlotAt(slot)?.DroneMapID ?? -1;

    public int GetDroneIDAtSlot(int slot) => GetDroneIDByMapID(GetDroneMapIDAtSlot(slot));

    public int GetSkinIDAtSlot(int slot) => SlotAt(slot)?.SkinID ?? -1;

    public List<int>? GetModMapIDsAtSlot(int slot) => SlotAt(slot)?.ModMapIDs;

    public List<int>? GetAttachmentMapIDsAtSlot(int slot) => SlotAt(slot)?.AttachmentMapIDs;

    /// <summary>A slot carries one mod.</summary>
    public int GetModMapIDAtSlot(int slot) => SlotAt(slot)?.ModMapIDs is [var first, ..] ? first : -1;

    public List<int>? GetModIDsAtSlot(int slot) => IDsOf(GetModMapIDsAtSlot(slot), Data.Inventory.Mods);

    public List<int>? GetAttachmentIDsAtSlot(int slot) => IDsOf(GetAttachmentMapIDsAtSlot(slot), Data.Inventory.Attachments);

    public int GetSlotByWeaponMapID(int mapID) => FindSlot(ItemType.Weapon, mapID);

    public int GetSlotByDroneMapID(int mapID) => FindSlot(ItemType.Drone, mapID);

    public int GetSlotBySkinID(int skinID) => FindSlot(ItemType.Skin, skinID);

    public int GetSlotByModMapID(int mapID) => FindSlot(ItemType.Mod, mapID);

    public int GetSlotByAttachmentMapID(int mapID) => FindSlot(ItemType.Attachment, mapID);

    public void SetWeaponMapIDAtSlot(int mapID, int slot)
    {
        if (IsWeaponInInventory(mapID) && TryFit(ItemType.Weapon, mapID, slot)) Announce(slot, true);
    }

    /// <param name="mapID">-1 empties the place.</param>
    public void SetDroneMapIDAtSlot(int mapID, int slot)
    {
        // TryFit finds -1 in no slot and on no vehicle, so nothing is swapped and the drone that
        // was there is simply taken off.
        if (TryFit(ItemType.Drone, mapID, slot)) Announce(slot, true);
    }

    public void SetSkinIDAtSlot(int skinID, int slot)
    {
        if (IsSkinInInventory(skinID) && TryFit(ItemType.Skin, skinID, slot)) Announce(slot, false);
    }

    public void SetEmptyWeaponMapIDAtSlot(int slot, bool forceUpdateStats) => Unfit(ItemType.Weapon, slot, forceUpdateStats);

    public void SetEmptyDroneMapIDAtSlot(int slot, bool forceUpdateStats) => Unfit(ItemType.Drone, slot, forceUpdateStats);

    public void SetEmptySkinIDAtSlot(int slot) => Unfit(ItemType.Skin, slot, false);

    /// <summary>The vehicle goes on remembering its attachments.</summary>
    public void SetEmptyAttachmentMapIDsAtSlot(int slot, bool forceUpdateStats)
    {
        if (SlotAt(slot) is not { } target) return;
        target.AttachmentMapIDs = [];
        Announce(slot, forceUpdateStats);
    }

    public void SetEmptyModMapIDsAtSlot(int slot, bool forceUpdateStats)
    {
        if (SlotAt(slot) is not { } target) return;
        target.ModMapIDs = [];
        // Unlike attachments, mods are also forgotten by the vehicle in the slot.
        RemoveConstrainModMapIDsAtSlot(slot);
        Announce(slot, forceUpdateStats);
    }

    /// <summary>Ask for room and for the kind of perk first.</summary>
    public void AddAttachmentMapIDAtSlot(int mapID, int slot)
    {
        if (SlotAt(slot) is not { } target || !IsAttachmentInInventory(mapID) || target.AttachmentMapIDs.Contains(mapID)) return;
        // The attachment leaves its old slot and the vehicle that remembers it before it goes in,
        // or it would be fitted twice. The search for that vehicle must come before the new one is
        // told, since it could then find the new one.
        int source = GetSlotByAttachmentMapID(mapID);
        if (source >= 0) ChangeAlong(source).AttachmentMapIDs.Remove(mapID);
        RefitAlong(GetVehicleItemByConstrainAttachmentMapID(mapID))?.AttachmentMapIDs.Remove(mapID);
        target.AttachmentMapIDs.Add(mapID);
        SetConstrainToVehicleAtSlot(slot, ItemType.Attachment, mapID, remove: false);
        Announce(slot, true);
    }

    /// <summary>Puts a mod in the place of the slot's own, which goes to the slot that gave it.</summary>
    public void AddModMapIDAtSlot(int mapID, int slot)
    {
        if (SlotAt(slot) is not { } target || !IsModInInventory(mapID) || target.ModMapIDs.Contains(mapID)) return;
        // Both are read first, because emptying the slots below loses them. With mod 21 in slot 1
        // and mod 34 in slot 3, adding 34 to slot 1 puts 21 in slot 3. If 34 was in no slot, 21 is
        // just taken off.
        int source = GetSlotByModMapID(mapID), before = GetModMapIDAtSlot(slot);
        RefitAlong(GetVehicleItemByConstrainModMapID(mapID))?.ModMapIDs.Remove(mapID);
        if (source >= 0)
        {
            SetEmptyModMapIDsAtSlot(source, false);
            if (before >= 0)
            {
                Garage[source].ModMapIDs.Add(before);
                SetConstrainToVehicleAtSlot(source, ItemType.Mod, before, remove: false);
            }
        }
        SetEmptyModMapIDsAtSlot(slot, false);
        target.ModMapIDs.Add(mapID);
        SetConstrainToVehicleAtSlot(slot, ItemType.Mod, mapID, remove: false);
        Announce(slot, true);
    }

    public bool RemoveAttachmentMapIDAtSlot(int mapID, int slot, bool forceUpdateStats) => RemoveAtSlot(ItemType.Attachment, mapID, slot, forceUpdateStats);

    public bool RemoveModMapIDAtSlot(int mapID, int slot, bool forceUpdateStats) => RemoveAtSlot(ItemType.Mod, mapID, slot, forceUpdateStats);

    /// <summary>Gives a slot a new list, and its old one to the slot that had the new one.</summary>
    public void SetAttachmentMapIDsAtSlot(List<int>? mapIDs, int slot, int slotThatUseMapID)
    {
        // One item that isn't owned refuses the whole list, and nothing changes.
        if (mapIDs is null || SlotAt(slot) is not { } target || slot == slotThatUseMapID || !mapIDs.TrueForAll(IsAttachmentInInventory)) return;
        var before = target.AttachmentMapIDs;
        // Copied, because the caller may hand in the other slot's own list, and two slots must not
        // share one.
        target.AttachmentMapIDs = [.. mapIDs];
        _slotsChangedAlong.Add(slot);
        // Without a second slot the old list goes nowhere. What the vehicles remember stays
        // untouched here; SetAttachmentsConstrainToVehicle changes that.
        if (SlotAt(slotThatUseMapID) is not null) ChangeAlong(slotThatUseMapID).AttachmentMapIDs = before;
        StatsChanged();
    }

    /// <inheritdoc cref="SetAttachmentMapIDsAtSlot"/>
    public void SetModMapIDsAtSlot(List<int>? mapIDs, int slot, int slotThatUseMapID)
    {
        if (mapIDs is null || SlotAt(slot) is not { } target || slot == slotThatUseMapID || !mapIDs.TrueForAll(IsModInInventory)) return;
        var before = target.ModMapIDs;
        target.ModMapIDs = [.. mapIDs];
        _slotsChangedAlong.Add(slot);
        if (SlotAt(slotThatUseMapID) is not null) ChangeAlong(slotThatUseMapID).ModMapIDs = before;
        StatsChanged();
    }

    /// <inheritdoc cref="SetAttachmentMapIDsAtSlot"/>
    public void SetModMapIDAtSlot(int mapID, int slot, int slotThatUseMapID)
    {
        if (SlotAt(slot) is not { } target) return;
        List<int> before = [.. target.ModMapIDs];
        // A negative id empties the slot, and its old mods still go to the other slot: with [21]
        // in slot 0, the id -1 and slot 2 as the other, slot 0 ends with [] and slot 2 with [21].
        if (mapID < 0) SetEmptyModMapIDsAtSlot(slot, false);
        else if (slot == slotThatUseMapID || !IsModInInventory(mapID)) return;
        else target.ModMapIDs = [mapID];
        // Equal slots get this far only after emptying, and handing the old mods back would undo
        // it.
        if (slot == slotThatUseMapID) return;
        _slotsChangedAlong.Add(slot);
        if (SlotAt(slotThatUseMapID) is not null) ChangeAlong(slotThatUseMapID).ModMapIDs = before;
        StatsChanged();
    }

    /// <summary>Also forgets a gun that is no longer owned; so do the readers that follow.</summary>
    public int GetWeaponMapIDConstrainOfVehicle(int vehicleID)
    {
        if (GetVehicleItemByID(vehicleID) is not { Constrain.WeaponMapID: var mapID }) return -1;
        if (IsWeaponInInventory(mapID)) return mapID;
        SetWeaponConstrainToVehicle(vehicleID, -1);
        return -1;
    }

    public int GetDroneMapIDConstrainOfVehicle(int vehicleID)
    {
        if (GetVehicleItemByID(vehicleID) is not { Constrain.DroneMapID: var mapID }) return -1;
        // A negative id is returned at once, so that reading an empty place causes no write.
        if (mapID < 0 || IsDroneInInventory(mapID)) return mapID;
        SetDroneConstrainToVehicle(vehicleID, -1);
        return -1;
    }

    public int GetSkinIDConstrainOfVehicle(int vehicleID)
    {
        if (GetVehicleItemByID(vehicleID) is not { Constrain.SkinID: var skinID }) return -1;
        if (IsSkinInInventory(skinID)) return skinID;
        SetSkinConstrainToVehicle(vehicleID, -1);
        return -1;
    }

    public List<int>? GetModMapIDsConstrainOfVehicle(int vehicleID)
    {
        var fitted = GetVehicleItemByID(vehicleID)?.Constrain.ModMapIDs;
        // Items that are no longer owned are removed from the vehicle's own list, so this read
        // changes what is stored. Null means that there is no such vehicle.
        fitted?.RemoveAll(mapID => !IsModInInventory(mapID));
        return fitted;
    }

    public int GetModMapIDConstrainOfVehicle(int vehicleID) => GetModMapIDsConstrainOfVehicle(vehicleID) is [var first, ..] ? first : -1;

    public List<int>? GetAttachmentMapIDsConstrainOfVehicle(int vehicleID)
    {
        var fitted = GetVehicleItemByID(vehicleID)?.Constrain.AttachmentMapIDs;
        fitted?.RemoveAll(mapID => !IsAttachmentInInventory(mapID));
        return fitted;
    }

    /// <summary>
    /// This setter and those below go by vehicle id and leave the slots as they are.
    /// </summary>
    public void SetWeaponConstrainToVehicle(int vehicleID, int mapID) => ChangeVehicle(vehicleID, vehicle => vehicle.Constrain.Change(ItemType.Weapon, mapID));

    public void SetDroneConstrainToVehicle(int vehicleID, int mapID) => ChangeVehicle(vehicleID, vehicle => vehicle.Constrain.Change(ItemType.Drone, mapID));

    public void SetSkinConstrainToVehicle(int vehicleID, int skinID) => ChangeVehicle(vehicleID, vehicle => vehicle.Constrain.Change(ItemType.Skin, skinID));

    public void SetModsConstrainToVehicle(int vehicleID, List<int>? mapIDs) => ChangeVehicle(vehicleID, vehicle => vehicle.SetModsConstrain(mapIDs));

    public void SetAttachmentsConstrainToVehicle(int vehicleID, List<int>? mapIDs) =>
        ChangeVehicle(vehicleID, vehicle => vehicle.SetAttachmentsConstrain(mapIDs));

    /// <summary>Changes what the vehicle in a slot remembers, in silence.</summary>
    public void SetConstrainToVehicleAtSlot(int slot, ItemType type, int mapID, bool remove)
    {
        if (RefitAlong(GetVehicleItemByID(GetVehicleMapIDAtSlot(slot))) is not { } fitting) return;
        // A type without a list holds one item, so the new id replaces the old, -1 empties the
        // place, and remove has no effect. To a list, no negative or duplicate id is added.
        if (fitting.ListOf(type) is not { } list) fitting.Set(type, mapID);
        else if (remove) list.Remove(mapID);
        else if (mapID >= 0 && !list.Contains(mapID)) list.Add(mapID);
    }

    public void RemoveConstrainModMapIDsAtSlot(int slot) => RefitAlong(GetVehicleItemByID(GetVehicleMapIDAtSlot(slot)))?.ModMapIDs.Clear();

    public ConstrainUpgradableItem? GetVehicleItemByConstrainWeaponMapID(int mapID) => FindVehicleWith(ItemType.Weapon, mapID);

    public ConstrainUpgradableItem? GetVehicleItemByConstrainDroneMapID(int mapID) => FindVehicleWith(ItemType.Drone, mapID);

    public ConstrainUpgradableItem? GetVehicleItemByConstrainAttachmentMapID(int mapID) => FindVehicleWith(ItemType.Attachment, mapID);

    public ConstrainUpgradableItem? GetVehicleItemByConstrainModMapID(int mapID) => FindVehicleWith(ItemType.Mod, mapID);

    public ConstrainUpgradableItem? GetVehicleItemByConstrainSkinID(int skinID) => FindVehicleWith(ItemType.Skin, skinID);

    /// <summary>Puts one item in the place of another, which goes to whoever gives the new one.</summary>
    bool TryFit(ItemType type, int id, int slot)
    {
        // Looked up before anything is set, or the search could find the target itself.
        int source = FindSlot(type, id);
        if (SlotAt(slot) is not { } target || source == slot) return false;
        int before = target.Get(type);
        target.Set(type, id);
        if (source >= 0)
        {
            // The two slots swap: with gun 11 in slot 0 and gun 14 in slot 2, fitting 14 in slot 0
            // leaves 11 in slot 2. The vehicle in slot 2 remembers 11 from then on.
            ChangeAlong(source).Set(type, before);
            SetConstrainToVehicleAtSlot(source, type, before, remove: false);
        }
        else
        {
            // The item is in no slot, but a vehicle may still remember it. That vehicle gets what
            // the target slot had before, except for a skin, which it just loses.
            RefitAlong(FindVehicleWith(type, id))?.Set(type, type == ItemType.Skin ? -1 : before);
        }
        // Must come last, because the vehicle in this slot may be the one that remembered the item
        // and was given the old one above.
        SetConstrainToVehicleAtSlot(slot, type, id, remove: false);
        return true;
    }

    void Unfit(ItemType type, int slot, bool hasNewStats)
    {
        if (SlotAt(slot) is not { } target) return;
        target.Set(type, -1);
        SetConstrainToVehicleAtSlot(slot, type, -1, remove: false);
        Announce(slot, hasNewStats);
    }

    bool RemoveAtSlot(ItemType type, int mapID, int slot, bool hasNewStats)
    {
        // Three cases end here: no such slot, a type without a list, and an id that isn't in the
        // list. Nothing is announced then.
        if (mapID < 0 || SlotAt(slot)?.ListOf(type)?.Remove(mapID) is not true) return false;
        SetConstrainToVehicleAtSlot(slot, type, mapID, remove: true);
        Announce(slot, hasNewStats);
        return true;
    }

    int FindSlot(ItemType type, int id)
    {
        // A negative id never enters the loop. Empty places hold -1, so a search for it would
        // return the first empty slot as if the item were there.
        for (int slot = 0; id >= 0 && slot < SlotCount; slot++)
            if (type == ItemType.Car ? Garage[slot].VehicleMapID == id : Garage[slot].Holds(type, id)) return slot;
        return -1;
    }

    /// <summary>
    /// A negative id would match a vehicle with an empty place, and TryFit would then put the old
    /// item on it.
    /// </summary>
    ConstrainUpgradableItem? FindVehicleWith(ItemType type, int id) =>
        id < 0 ? null : Data.Inventory.Vehicles.FindBy((type, id), static (vehicle, item) => vehicle.Constrain.Holds(item.type, item.id));

    /// <summary>
    /// Ids that aren't found among the items are skipped, so the result can be shorter than mapIDs
    /// and positions need not match.
    /// </summary>
    static List<int>? IDsOf<T>(List<int>? mapIDs, List<T> items) where T : class, IMapItem =>
        mapIDs is null ? null : [.. mapIDs.Select(mapID => InventoryData.Find(items, mapID)).OfType<T>().Select(item => item.ID)];
}
