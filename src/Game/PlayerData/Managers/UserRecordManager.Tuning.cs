/*
 * Unlocks and upgrades the nodes of an owned vehicle, and adds up what they give to its passives.
 * The blueprint says which nodes exist and how high they go, while the vehicle's ListNode holds
 * the ones the player has unlocked. Both changes check the ids against the blueprint first, then
 * change the vehicle, and call TellNewStats only when that has worked.
 */
namespace Drellix.Game.PlayerData.Managers;

// The tuning map of each vehicle. Its nodes also give levels of passives.

public sealed partial class UserRecordManager
{
    [Inject] readonly VehicleTuningBlueprint _tuning;

    public bool UnlockNodeVehicle(int vehicleID, int nodeID)
    {
        if (!_tuning.CheckValidateNodeID(vehicleID, nodeID) || GetVehicleItemByID(vehicleID)?.AddNode(nodeID) is not true) return false;
        TellNewStats(ItemType.Car, vehicleID);
        return true;
    }

    public bool IsUnlockNodeVehicle(int vehicleID, int nodeID) => GetNodeItemVehicle(vehicleID, nodeID) is not null;

    public bool UpgradeNodeVehicle(int vehicleID, int nodeID)
    {
        // GetMaxNodeLevelVehicle indexes the tables without a check of its own, so unknown ids
        // have to be turned away before it is called.
        if (!_tuning.CheckValidateNodeID(vehicleID, nodeID)) return false;
        if (GetVehicleItemByID(vehicleID)?.UpgradeNode(nodeID, GetMaxNodeLevelVehicle(vehicleID, nodeID)) is not true) return false;
        TellNewStats(ItemType.Car, vehicleID);
        return true;
    }

    public int GetMaxNodeLevelVehicle(int vehicleID, int nodeID) => _tuning[vehicleID].TuningCollection[nodeID].GetMaxLevelTuning();

    public bool IsMaxUpgradeNodeOfVehicle(int vehicleID, int nodeID) =>
        IsVehicleInInventory(vehicleID) && GetNodeLevelVehicle(vehicleID, nodeID) >= GetMaxNodeLevelVehicle(vehicleID, nodeID);

    /// <summary>-1 for a locked node.</summary>
    public int GetNodeLevelVehicle(int vehicleID, int nodeID) => GetNodeItemVehicle(vehicleID, nodeID)?.Level ?? -1;

    /// <summary>
    /// Null covers three cases: an id that the blueprint does not know, a vehicle that is not
    /// found, and a node that is not unlocked yet.
    /// </summary>
    public TuningNodeItem? GetNodeItemVehicle(int vehicleID, int nodeID) =>
        _tuning.CheckValidateNodeID(vehicleID, nodeID) ? GetVehicleItemByID(vehicleID)?.ListNode.Find(node => node.ID == nodeID) : null;

    public int GetNumberOfTuningNode(int vehicleID) => GetVehicleItemByID(vehicleID)?.ListNode.Count ?? 0;

    /// <summary>The levels of a passive that the vehicle's nodes still hold back; all of theirs while it is locked.</summary>
    public int GetLockedLevelPassive(int vehicleID, int passiveID)
    {
        if (GetVehicleItemByID(vehicleID) is not { } vehicle || !_tuning.TryGetValue(vehicleID, out var tuning)) return 0;
        bool isUnlocked = vehicle.IsUnlockPassive(passiveID);
        int locked = 0;
        foreach (var node in tuning.TuningCollection)
            locked += node.GetAmountLockedPassiveID(passiveID, isUnlocked ? LevelOfNode(vehicle, node.NodeID) : -1);
        return locked;
    }

    /// <summary>
    /// The counterpart of GetLockedLevelPassive: it sums what the nodes give at their present
    /// levels. A vehicle without a tuning map gives 0.
    /// </summary>
    int GetNodeLevelsOfPassive(ConstrainUpgradableItem vehicle, int passiveID)
    {
        if (!_tuning.TryGetValue(vehicle.ID, out var tuning)) return 0;
        int levels = 0;
        foreach (var node in tuning.TuningCollection) levels += node.GetAmountUnlockedPassiveID(passiveID, LevelOfNode(vehicle, node.NodeID));
        return levels;
    }

    /// <summary>
    /// -1 keeps a node that is not unlocked apart from one at level 0.
    /// </summary>
    static int LevelOfNode(ConstrainUpgradableItem vehicle, int nodeID) => vehicle.ListNode.Find(node => node.ID == nodeID)?.Level ?? -1;
}
