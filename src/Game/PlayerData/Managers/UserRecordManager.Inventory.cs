/*
 * Changes and searches the owned items in Data.Inventory. The Add methods check their input, store
 * the item and report it; removals go through Remove, and the new mark of vehicles, drones,
 * attachments and mods is cleared in Inspect. In each of these paths the data is altered first and
 * SendNwUpdateInventoryItemSignal called afterwards. Vehicles and skins are refused when already
 * owned, while drones, attachments and mods are added without such a check. A vehicle's id serves
 * as its map id too, so the two are interchangeable here, unlike for the other equipment.
 */
namespace Drellix.Game.PlayerData.Managers;

// Items come, go and are found. Slots that still name an item that went forget it when they are read.

public sealed partial class UserRecordManager
{
    [Inject] readonly PlayerVehicleBlueprint _vehicles;

    public List<ConstrainUpgradableItem> GetVehicles() => Data.Inventory.Vehicles;

    public List<RollStatsUpgradableItem> GetWeapons() => Data.Inventory.Weapons;

    public List<RollStatsUpgradableItem> GetDrones() => Data.Inventory.Drones;

    public List<SubUpgradableItem> GetMods() => Data.Inventory.Mods;

    public List<UpgradableItem> GetAttachments() => Data.Inventory.Attachments;

    public List<RegularItem> GetSkins() => Data.Inventory.Skins;

    /// <summary>A vehicle that is already owned is paid for instead.</summary>
    /// <returns>The map id, as of all that follow; -1 when nothing was added.</returns>
    public int AddVehicleToInventory(int vehicleID, int level, string where)
    {
        // An unknown id is refused before the ownership check, because the compensation price
        // comes from the same row. Level 0 is valid.
        if (level < 0 || !_vehicles.TryGetValue(vehicleID, out var vehicle)) return -1;
        if (IsVehicleInInventory(vehicleID))
        {
            // The caller gets -1 here as well, so that result does not prove that the player
            // received nothing.
            AddResource(vehicle.CompensatePrice, "compensate_vehicle", $"vehicle_{vehicleID}");
            return -1;
        }
        int mapID = Data.Inventory.AddVehicle(vehicleID, level, true);
        TellNewEquipment(vehicleID, ResourceType.Vehicle, Notify.Car, where);
        SendNwUpdateInventoryItemSignal(ItemType.Car, UpdateDataAction.Add, mapID);
        // Comes after the vehicle is stored and its Add was sent, and works with the level as
        // given.
        AddPassivesOnAddVehicle(vehicleID, level);
        return mapID;
    }

    public int AddDroneToInventory(int droneID, int level, string where)
    {
        if (droneID < 0 || level < 0) return -1;
        // Fires before the drone is stored. The signal carries the drone's id, as the map id is
        // known only once AddDrone returns.
        TellNewEquipment(droneID, ResourceType.Drone, Notify.Drone, where);
        // A drone without a row is still added, with null for its stats.
        var stats = _drones.TryGetValue(droneID, out var drone) ? GetRollStats(drone.DefaultStats, drone.RollStats, drone.RollStatsRatio) : null;
        int mapID = Data.Inventory.AddDrone(droneID, level, stats, true);
        SendNwUpdateInventoryItemSignal(ItemType.Drone, UpdateDataAction.Add, mapID);
        return mapID;
    }

    /// <summary>
    /// Levels count from zero, so the cap is the number of levels less one: with five levels in the
    /// row, a requested 7 becomes 4 and a 2 stays 2. An attachment without a row keeps the level it
    /// was given.
    /// </summary>
    public int AddAttachmentToInventory(int attachmentID, int level, string where)
    {
        if (attachmentID < 0 || level < 0) return -1;
        // Banners give parts a level by their rarity, however many levels they have.
        if (_attachments.TryGetValue(attachmentID, out var row)) level = Math.Min(level, row.AttachmentLevelCollection.Count - 1);
        TellNewEquipment(attachmentID, ResourceType.Attachment, Notify.Attachment, where);
        int mapID = Data.Inventory.AddAttachment(attachmentID, level, true);
        SendNwUpdateInventoryItemSignal(ItemType.Attachment, UpdateDataAction.Add, mapID);
        return mapID;
    }

    public int AddModToInventory(int modID, int level, string where)
    {
        if (modID < 0 || level < 0) return -1;
        // The level is stored as given, without a cap. The mod is in the inventory before the
        // signal for new equipment fires.
        int mapID = Data.Inventory.AddMod(modID, level, true);
        TellNewEquipment(modID, ResourceType.WeaponMod, Notify.Mod, where);
        SendNwUpdateInventoryItemSignal(ItemType.Mod, UpdateDataAction.Add, mapID);
        return mapID;
    }

    public void AddSkinToInventory(int skinID)
    {
        // A skin already owned is dropped silently: no compensation, no message.
        if (skinID < 0 || IsSkinInInventory(skinID)) return;
        Data.Inventory.AddSkin(skinID, true);
        SendNwUpdateInventoryItemSignal(ItemType.Skin, UpdateDataAction.Add, skinID);
    }

    /// <summary>Guns of the older kind are no longer given out.</summary>
    public int AddWeaponToInventory(int weaponID, int level, string where) => -1;

    public bool RemoveVehicleInInventory(int mapID) => Remove(Data.Inventory.Vehicles, ItemType.Car, mapID);

    public bool RemoveWeaponInInventory(int mapID) => Remove(Data.Inventory.Weapons, ItemType.Weapon, mapID);

    public bool RemoveDroneInInventory(int mapID) => Remove(Data.Inventory.Drones, ItemType.Drone, mapID);

    public bool RemoveAttachmentInInventory(int mapID) => Remove(Data.Inventory.Attachments, ItemType.Attachment, mapID);

    public bool RemoveModInInventory(int mapID) => Remove(Data.Inventory.Mods, ItemType.Mod, mapID);

    public ConstrainUpgradableItem? GetVehicleItemByMapID(int mapID) => InventoryData.Find(Data.Inventory.Vehicles, mapID);

    /// <summary>
    /// Works because a vehicle's id is also its map id.
    /// </summary>
    public ConstrainUpgradableItem? GetVehicleItemByID(int id) => GetVehicleItemByMapID(id);

    public RollStatsUpgradableItem? GetWeaponItemByMapID(int mapID) => InventoryData.Find(Data.Inventory.Weapons, mapID);

    public RollStatsUpgradableItem? GetDroneItemByMapID(int mapID) => InventoryData.Find(Data.Inventory.Drones, mapID);

    public UpgradableItem? GetAttachmentItemByMapID(int mapID) => InventoryData.Find(Data.Inventory.Attachments, mapID);

    public SubUpgradableItem? GetModItemByMapID(int mapID) => InventoryData.Find(Data.Inventory.Mods, mapID);

    public RegularItem? GetSkinItemByID(int id) => id < 0 ? null : Data.Inventory.Skins.Find(skin => skin.ID == id);

    public bool IsVehicleInInventory(int mapID) => GetVehicleItemByMapID(mapID) is not null;

    public bool IsWeaponInInventory(int mapID) => GetWeaponItemByMapID(mapID) is not null;

    public bool IsDroneInInventory(int mapID) => GetDroneItemByMapID(mapID) is not null;

    public bool IsAttachmentInInventory(int mapID) => GetAttachmentItemByMapID(mapID) is not null;

    public bool IsModInInventory(int mapID) => GetModItemByMapID(mapID) is not null;

    public bool IsSkinInInventory(int skinID) => GetSkinItemByID(skinID) is not null;

    public int GetVehicleIDByMapID(int mapID) => Data.Inventory.GetVehicleIDByMapID(mapID);

    public int GetWeaponIDByMapID(int mapID) => Data.Inventory.GetWeaponIDByMapID(mapID);

    public int GetDroneIDByMapID(int mapID) => Data.Inventory.GetDroneIDByMapID(mapID);

    public int GetAttachmentIDByMapID(int mapID) => Data.Inventory.GetAttachmentIDByMapID(mapID);

    public int GetModIDByMapID(int mapID) => Data.Inventory.GetModIDByMapID(mapID);

    /// <summary>
    /// A vehicle that is not owned gives 0, the same as an owned one at level 0; ask
    /// IsVehicleInInventory to tell them apart.
    /// </summary>
    public int GetVehicleLevelByID(int id) => GetVehicleItemByID(id)?.Level ?? 0;

    /// <summary>
    /// A missing mod is ranked like one of level 0.
    /// </summary>
    public int GetRankModWithMapID(int mapID) => GameServices.ConvertLevelToRank(GetModItemByMapID(mapID)?.Level ?? 0);

    public void SetNewVehicleInspectedByMapID(int mapID) => Inspect(GetVehicleItemByMapID(mapID), ItemType.Car, Notify.Car);

    public void SetNewDroneInspectedByMapID(int mapID) => Inspect(GetDroneItemByMapID(mapID), ItemType.Drone, Notify.Drone);

    public void SetNewAttachmentInspectedByMapID(int mapID) => Inspect(GetAttachmentItemByMapID(mapID), ItemType.Attachment, Notify.Attachment);

    public void SetNewModInspectedByMapID(int mapID) => Inspect(GetModItemByMapID(mapID), ItemType.Mod, Notify.Mod);

    public void SetNewSkinInspectedByID(int skinID) => Data.Inventory.SetNewSkinInspected(skinID);

    /// <summary>Guns of the older kind carry no mark.</summary>
    public void SetNewWeaponInspectedByMapID(int mapID)
    {
    }

    void ValidateVehicles()
    {
        foreach (var vehicle in Data.Inventory.Vehicles)
        {
            vehicle.Validate();
            // Level is read after Validate, so a value changed there is the one checked. Nothing
            // called in this loop may add or remove vehicles, or the enumeration throws.
            CheckUnlockPassiveWithLevel(vehicle.ID, vehicle.Level);
        }
    }

    /// <summary>Changes an owned vehicle and says so.</summary>
    /// <param name="change">false when the vehicle was like that already, of which nobody needs to hear.</param>
    void ChangeVehicle(int vehicleID, Func<ConstrainUpgradableItem, bool> change)
    {
        // The callback makes the change itself and runs only when the vehicle is owned.
        if (GetVehicleItemByID(vehicleID) is not { } vehicle || !change(vehicle)) return;
        SendNwUpdateInventoryItemSignal(ItemType.Car, UpdateDataAction.Update, vehicleID);
    }

    bool Remove<T>(List<T> items, ItemType type, int mapID) where T : class, IMapItem
    {
        // An unknown map id returns false and sends nothing, so a second removal of the same item
        // has no effect.
        if (InventoryData.Find(items, mapID) is not { } item) return false;
        items.Remove(item);
        SendNwUpdateInventoryItemSignal(type, UpdateDataAction.Remove, mapID);
        return true;
    }

    void Inspect(IMapItem? item, ItemType type, Notify notify)
    {
        if (item is null) return;
        // Held until the method returns, so the signal and the update both fall within it.
        using var passage = Meanwhile.Begin();
        _revealItemSignal.itemType = notify;
        signalBus.Fire(_revealItemSignal);
        // Cleared after the signal, so a listener that runs during Fire still finds the item
        // marked as new.
        item.IsNew = false;
        SendNwUpdateInventoryItemSignal(type, UpdateDataAction.Update, item.MapID);
    }

    /// <summary>
    /// One signal object is reused for each call. All four fields are set together so that none
    /// keeps a value from the item before, and a listener should copy what it needs rather than
    /// hold on to the object.
    /// </summary>
    void TellNewEquipment(int id, ResourceType type, Notify notify, string where)
    {
        (_addEquipmentSignal.id, _addEquipmentSignal.resourceType, _addEquipmentSignal.notifyType, _addEquipmentSignal.where) = (id, type, notify, where);
        signalBus.Fire(_addEquipmentSignal);
    }
}
