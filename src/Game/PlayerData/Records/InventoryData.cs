/*
 * Owns the lists of everything in the player's garage and hands out the map ids that tell one item
 * from another. The Add methods append an item and, apart from skins, return its map id; Find
 * serves the searches by map id and takes a negative one as no item. Vehicles use their definition
 * ID as map id, and skins are found by ID. Init starts a garage with one vehicle, while Validate
 * rebuilds missing lists in a loaded one; one of the two has to run before the other methods.
 */
namespace Drellix.Game.PlayerData.Records;

/// <summary>
/// Everything owned in the garage. An item names its definition (ID) and itself (MapID), so that several of a kind can be
/// told apart; vehicles exist once each, so both are the same.
/// </summary>
public sealed class InventoryData : IData
{
    const int StarterVehicle = 0, StarterMod = 0;

    public List<ConstrainUpgradableItem> Vehicles { get; set; }

    /// <summary>Guns of the older kind, kept for stored games.</summary>
    public List<RollStatsUpgradableItem> Weapons { get; set; }

    public List<SubUpgradableItem> Mods { get; set; }

    public List<RollStatsUpgradableItem> Drones { get; set; }

    public List<UpgradableItem> Attachments { get; set; }

    public List<RegularItem> Skins { get; set; }

    public void Init()
    {
        Vehicles = [];
        Weapons = [];
        Mods = [];
        Drones = [];
        Attachments = [];
        Skins = [];
        AddDefault();
    }

    public void AddDefault() => AddVehicle(StarterVehicle, 0, false);

    public void Validate()
    {
        Vehicles = StoredList.Mend(Vehicles);
        // A garage without any vehicle could never be played again.
        if (Vehicles.Count == 0) AddDefault();
        foreach (var vehicle in Vehicles) vehicle.Validate();
        Weapons = StoredList.Mend(Weapons);
        // The starter mod is given when the list is missing, not when it is merely empty. The new
        // list has to exist before AddMod, which reads it for the next map id.
        if (Mods is null)
        {
            Mods = [];
            AddMod(StarterMod, 0, false);
        }
        Mods = StoredList.Mend(Mods);
        Drones = StoredList.Mend(Drones);
        Attachments = StoredList.Mend(Attachments);
        Skins = StoredList.Mend(Skins);
        foreach (var drone in Drones) drone.Validate();
    }

    public int AddVehicle(int id, int level, bool isNew)
    {
        // The id must not be owned yet, which ContainsVehicle tells: Find returns the first match
        // and would never reach a second vehicle with the same map id.
        var vehicle = new ConstrainUpgradableItem { ID = id, MapID = id, Level = level, IsNew = isNew };
        vehicle.Init();
        Vehicles.Add(vehicle);
        return id;
    }

    public int AddWeapon(int id, int level, List<RollStat>? stats, bool isNew) => AddRolled(Weapons, id, level, stats, isNew);

    public int AddDrone(int id, int level, List<RollStat>? stats, bool isNew) => AddRolled(Drones, id, level, stats, isNew);

    public int AddMod(int id, int level, bool isNew)
    {
        // One above the highest map id held, or 0 for an empty list. Gaps are not filled: 0, 1 and
        // 4 give 5.
        int mapID = NextMapID(Mods);
        Mods.Add(new SubUpgradableItem { ID = id, MapID = mapID, Level = level, IsNew = isNew });
        return mapID;
    }

    public int AddAttachment(int id, int level, bool isNew)
    {
        int mapID = NextMapID(Attachments);
        Attachments.Add(new UpgradableItem { ID = id, MapID = mapID, Level = level, IsNew = isNew });
        return mapID;
    }

    public void AddSkin(int id, bool isNew) => Skins.Add(new RegularItem { ID = id, IsNew = isNew });

    /// <summary>
    /// Answers without looking into Vehicles, since both ids are equal, so an id comes back even
    /// for a vehicle that is not owned.
    /// </summary>
    public int GetVehicleIDByMapID(int mapID) => mapID < 0 ? -1 : mapID;

    public int GetWeaponIDByMapID(int mapID) => IDOf(Weapons, mapID);

    public int GetDroneIDByMapID(int mapID) => IDOf(Drones, mapID);

    public int GetModIDByMapID(int mapID) => IDOf(Mods, mapID);

    public int GetAttachmentIDByMapID(int mapID) => IDOf(Attachments, mapID);

    public void SetNewVehicleInspected(int mapID) => Inspect(Vehicles, mapID);

    public void SetNewWeaponInspected(int mapID) => Inspect(Weapons, mapID);

    public void SetNewDroneInspected(int mapID) => Inspect(Drones, mapID);

    public void SetNewModInspected(int mapID) => Inspect(Mods, mapID);

    public void SetNewAttachmentInspected(int mapID) => Inspect(Attachments, mapID);

    public void SetNewSkinInspected(int id)
    {
        if (Skins.Find(skin => skin.ID == id) is { } found) found.IsNew = false;
    }

    public bool ContainsVehicle(int mapID) => Find(Vehicles, mapID) is not null;

    public bool ContainsDrone(int mapID) => Find(Drones, mapID) is not null;

    public bool ContainsMod(int mapID) => Find(Mods, mapID) is not null;

    public bool ContainsAttachment(int mapID) => Find(Attachments, mapID) is not null;

    public int GetWeaponCount() => Weapons.Count;

    public void HardResetVehicles()
    {
        // Drops the vehicles with their fittings, tuning and passives; the starter comes back at
        // level 0 and marked as new, unlike the one from AddDefault.
        Vehicles = [];
        AddVehicle(StarterVehicle, 0, true);
    }

    public void HardResetWeapons() => Weapons = [];

    public void ResetDroneLevels()
    {
        // The drones stay in the list with their map ids, so fittings that name them still find
        // them.
        foreach (var drone in Drones) (drone.Level, drone.BreakLimit, drone.StrengtheningLevel, drone.IsNew) = (0, 0, 0, true);
    }

    public override string ToString() => $"V: {Vehicles.Count}, W: {Weapons.Count}, D: {Drones.Count}, A: {Attachments.Count}, S: {Skins.Count}";

    static int AddRolled(List<RollStatsUpgradableItem> items, int id, int level, List<RollStat>? stats, bool isNew)
    {
        var item = new RollStatsUpgradableItem { ID = id, MapID = NextMapID(items), Level = level, IsNew = isNew };
        item.Init(stats);
        items.Add(item);
        return item.MapID;
    }

    /// <summary>One more than the highest, so that a number is never given twice.</summary>
    static int NextMapID<T>(List<T> items) where T : IMapItem => items.Count == 0 ? 0 : items.Max(item => item.MapID) + 1;

    internal static T? Find<T>(List<T> items, int mapID) where T : class, IMapItem
    {
        // An empty slot is stored as -1, so it ends here without a search.
        if (mapID < 0) return null;
        foreach (var item in items)
            if (item.MapID == mapID) return item;
        return null;
    }

    /// <summary>
    /// Leads from an item to its definition: a drone with ID 7 and MapID 3 gives 7 for 3, and an
    /// unknown map id gives -1.
    /// </summary>
    static int IDOf<T>(List<T> items, int mapID) where T : class, IMapItem => Find(items, mapID)?.ID ?? -1;

    static void Inspect<T>(List<T> items, int mapID) where T : class, IMapItem
    {
        // An unknown or negative map id is passed over without an error.
        if (Find(items, mapID) is { } item) item.IsNew = false;
    }
}
