namespace Drellix.Game.PlayerData.Managers;

// A record may come from a newer game, a server or a foreign hand, and name what the tables here don't have.

public sealed partial class UserRecordManager
{
    [Inject] readonly PackageBlueprint _packages;

    /// <summary>Takes away what no table knows, and brings levels into their range. For each record that was read, once the tables are there.</summary>
    /// <returns>False when something was taken away.</returns>
    public bool FitToTables()
    {
        if (_vehicles.Count == 0) return true;
        string before = Json.Write(Data);
        var inventory = Data.Inventory;
        StoredList.KeepKnown(inventory.Vehicles, vehicle => _vehicles.ContainsKey(vehicle.ID) && vehicle.MapID == vehicle.ID);
        StoredList.KeepKnown(inventory.Drones, drone => _drones.ContainsKey(drone.ID));
        StoredList.KeepKnown(inventory.Attachments, attachment => _attachments.ContainsKey(attachment.ID));
        StoredList.KeepKnown(inventory.Mods, mod => _modSkills.ContainsKey(mod.ID));
        StoredList.KeepKnown(Data.Shop.DynamicPackages, offer => _packages.TryGetValue(offer.ID, out var row) && row.Collection.ContainsKey(offer.SubID));
        if (Levels.Count > LevelCount) Levels.RemoveRange(LevelCount, Levels.Count - LevelCount);
        if (Missions.Missions.Count > MissionData.KindCount)
            Missions.Missions.RemoveRange(MissionData.KindCount, Missions.Missions.Count - MissionData.KindCount);
        record.Validate();

        foreach (var vehicle in inventory.Vehicles) LimitVehicle(vehicle);
        foreach (var drone in inventory.Drones)
        {
            drone.Level = Math.Clamp(drone.Level, 0, GetDroneMaxLevel(drone.MapID));
            drone.StrengtheningLevel = Math.Clamp(drone.StrengtheningLevel, 0, HighestStrengthening);
        }
        foreach (var attachment in inventory.Attachments) attachment.Level = Math.Clamp(attachment.Level, 0, GetAttachmentMaxLevel(attachment.MapID));
        foreach (var mod in inventory.Mods)
        {
            mod.Level = Math.Clamp(mod.Level, 0, GetModMaxLevel(mod.MapID));
            mod.SubLevel = Math.Clamp(mod.SubLevel, 0, GetModMaxSubLevel(mod.MapID));
        }
        foreach (var task in Achievements)
            if (_achievements.TryGetValue(task.ID, out var row)) task.DoingLevel = Math.Clamp(task.DoingLevel, 0, row.LevelRecords.Count - 1);
        return Json.Write(Data) == before;
    }

    /// <summary>Whether the tables have an item. Of all else there is nothing to know.</summary>
    public bool IsKnown(ResourceRecord item) => item.Type switch
    {
        ResourceType.Vehicle => _vehicles.ContainsKey(item.ItemID),
        ResourceType.Drone => _drones.ContainsKey(item.ItemID),
        ResourceType.Attachment => _attachments.ContainsKey(item.ItemID),
        ResourceType.WeaponMod => _modSkills.ContainsKey(item.ItemID),
        _ => true,
    };

    void LimitVehicle(ConstrainUpgradableItem vehicle)
    {
        vehicle.Level = Math.Clamp(vehicle.Level, 0, GetVehicleMaxLevel(vehicle.ID));
        vehicle.ListNode.RemoveAll(node => !_tuning.CheckValidateNodeID(vehicle.ID, node.ID));
        foreach (var node in vehicle.ListNode) node.Level = Math.Clamp(node.Level, 0, GetMaxNodeLevelVehicle(vehicle.ID, node.ID));
        foreach (var passive in vehicle.Passives) passive.Level = Math.Max(0, passive.Level);
    }
}
