namespace Drellix.Game.PlayerData.Managers;

/// <summary>
/// What stands in each slot of the squad that fights: that of a try-out, else the one chosen for a mission, else the garage.
/// A try-out has one slot, and its items are not owned.
/// </summary>
public sealed class IndexDriver(GameClientTracker tracker, UserRecordManager player, PlayerSkillBlueprint skills)
{
    public int GetNumberSlotSelect() => tracker.IsTrySomething ? 1 : tracker.IsInSelection ? tracker.Selections.Count : player.GetCountAvailableSlot();

    public int TryGetSlotByVehicleMapID(int mapID)
    {
        if (tracker.IsTrySomething) return 0;
        if (!tracker.IsInSelection) return player.GetSlotByVehicleMapID(mapID);
        for (int slot = 0; slot < tracker.Selections.Count; slot++)
            if (tracker.Selections[slot].VehicleID == mapID) return slot;
        return 0;
    }

    public bool TryGetIsUnlockPassive(int vehicleID, int passiveID) => tracker.IsTrySomething || player.IsUnlockPassive(vehicleID, passiveID);

    /// <summary>A try-out shows passives at their best.</summary>
    public int TryGetLevelPassive(int vehicleID, int passiveID) =>
        tracker.IsTrySomething ? skills.GetMaxUpgradableLevelPassive(vehicleID, passiveID) : player.GetLevelPassive(vehicleID, passiveID);

    /// <param name="type">A vehicle or drone; of other kinds there is none.</param>
    public int TryGetMapIDBySlot(int slot, ItemType type)
    {
        if (!tracker.IsTrySomething && !tracker.IsInSelection) return GetTrueMapIDByType(slot, type);
        var member = !tracker.IsTrySomething ? tracker.GetSelection(slot) : slot == 0 ? tracker.TrySelection : null;
        return type switch
        {
            ItemType.Car => member?.VehicleID ?? -1,
            ItemType.Drone => member?.DroneID ?? -1,
            _ => -1,
        };
    }

    /// <summary>The definition id.</summary>
    public int TryGetIDBySlot(int slot, ItemType type)
    {
        int mapID = TryGetMapIDBySlot(slot, type);
        return tracker.IsTrySomething ? mapID : GetTrueIDByType(mapID, type);
    }

    public int TryGetLevelOfXBySlot(int slot, ItemType type) => GetTrueLevelByType(TryGetMapIDBySlot(slot, type), type);

    /// <summary>0 for what is not owned.</summary>
    public int GetTrueLevelByType(int mapID, ItemType type) => type switch
    {
        ItemType.Mod => player.GetModItemByMapID(mapID)?.Level ?? 0,
        ItemType.Drone => player.GetDroneItemByMapID(mapID)?.Level ?? 0,
        ItemType.Car => player.GetVehicleItemByMapID(mapID)?.Level ?? 0,
        _ => 0,
    };

    int GetTrueMapIDByType(int slot, ItemType type) => type switch
    {
        ItemType.Drone => player.GetDroneMapIDAtSlot(slot),
        ItemType.Car => player.GetVehicleMapIDAtSlot(slot),
        _ => -1,
    };

    int GetTrueIDByType(int mapID, ItemType type) => type switch
    {
        ItemType.Car => mapID,
        ItemType.Drone => player.GetDroneIDByMapID(mapID),
        _ => -1,
    };
}
