/*
 * Builds the item lists that drones and guns share, while subclasses say where the items are
 * stored and which slot holds which. LoadData and LoadDataWithID read the state through Items,
 * ItemAt, SlotOf and IsKeptByVehicle, and AddData turns a map id into a record. The class doesn't
 * declare IItemInfo itself: its public methods fulfil that interface for the subclasses that do.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>What drones and guns have in common: a slot holds one of them, and each has rolled its own values.</summary>
public abstract class RollStatItemInfo
{
    const int SlotCount = UserRecordManager.SlotCount;

    protected UserRecordManager _userRecordManager = null!;
    protected StatsBlueprint _statsBlueprint = null!;

    protected abstract ItemType Type { get; }

    protected abstract List<RollStatsUpgradableItem> Items { get; }

    public void SetUserRecord(UserRecordManager userRecordManager) => _userRecordManager = userRecordManager;

    public void SetStatBlueprint(StatsBlueprint statsBlueprint) => _statsBlueprint = statsBlueprint;

    public int GetCurrentLevel(int mapId) => Find(mapId)?.Level ?? 0;

    /// <summary>
    /// While this stays 0, a sort by rank finds all items equal and leaves them in reversed stored
    /// order in both directions.
    /// </summary>
    public virtual int GetRank(int mapID) => 0;

    /// <summary>
    /// IItemInfo has a default body for this method, so changing the name or signature here would
    /// still compile and quietly give false.
    /// </summary>
    public bool AvailableHiddenData(int currentMapID) => _userRecordManager.CanUnlockNextRollStatOf(Type, currentMapID);

    public void AddData(List<Data> list, int mapID, int slot, bool isChoose)
    {
        if (Find(mapID) is { } item) list.Add(new DataEquipment { id = item.ID, MapID = mapID, slot = slot, itemType = Type, isChoose = isChoose });
    }

    /// <summary>What the chosen slot holds, then the items of the other slots, then the free ones, the newest first.</summary>
    public virtual List<Data> LoadData(int currentMapID)
    {
        var list = new List<Data>();
        int chosen = BaseItem.CurrentSlot, fitted = ItemAt(chosen);
        // A negative currentMapID means no choice yet, and the fitted item is then marked as
        // chosen.
        if (fitted >= 0) AddData(list, fitted, chosen, currentMapID == fitted || currentMapID < 0);
        for (int slot = 0; slot < SlotCount; slot++)
            if (slot != chosen && ItemAt(slot) is >= 0 and var other) AddData(list, other, slot, currentMapID == other);
        // Called by its class name to get LINQ's Reverse; List's own would turn the player's list
        // around in place.
        foreach (var item in Enumerable.Reverse(Items))
            if (SlotOf(item.MapID) < 0) AddData(list, item.MapID, -1, currentMapID == item.MapID);
        return list;
    }

    public List<Data> LoadData(SortType sortType, FilterType filterType)
    {
        var items = Enumerable.Reverse(Items).Sorted(sortType, item => filterType == FilterType.Rank ? GetRank(item.MapID) : item.Level);
        var list = new List<Data>();
        foreach (var item in items) AddData(list, item.MapID, SlotOf(item.MapID), false);
        return list;
    }

    public List<Data> LoadDataWithID(int mapID, int choosingID)
    {
        var materials = new List<Data>();
        if (Find(mapID) is not { } item) return materials;
        foreach (var other in Enumerable.Reverse(Items))
        {
            // Leaves out other kinds, the item itself, and copies in use by a slot or a vehicle.
            // With copies 5, 8 and 9 of one kind and 8 in a slot, asking for 5 gives 9.
            if (other.ID != item.ID || other.MapID == mapID || SlotOf(other.MapID) >= 0 || IsKeptByVehicle(other.MapID)) continue;
            AddData(materials, other.MapID, -1, other.MapID == choosingID);
        }
        return materials;
    }

    /// <summary>The item of a slot of the squad; -1 for none.</summary>
    protected abstract int ItemAt(int slot);

    /// <summary>
    /// Must be negative for an item in no slot, since the lists take that as free.
    /// </summary>
    protected abstract int SlotOf(int mapID);

    /// <summary>A vehicle outside the squad may keep its equipment.</summary>
    protected abstract bool IsKeptByVehicle(int mapID);

    protected RollStatsUpgradableItem? Find(int mapID) => Items.Find(item => item.MapID == mapID);
}
