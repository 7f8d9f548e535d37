using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Home;

/// <summary>Knows what the player could improve at once.</summary>
public sealed class EnhanceManager(UserRecordManager userRecordManager, LegacyEvoBlueprint evolutions, VehicleTuningBlueprint tuning, TuningPrices prices)
{
    /// <summary>The player can pay for a new node of the vehicle, or for the next level of one.</summary>
    public bool CanTune(int id)
    {
        if (userRecordManager.GetVehicleItemByMapID(id) is not { ListNode: var owned }) return false;
        var map = new Map(tuning.GetNodes(id), [.. owned.Select(node => node.ID)]);
        return owned.Exists(node => !userRecordManager.IsMaxUpgradeNodeOfVehicle(id, node.ID) && IsPaid(prices.GetResourceUpgrade(id, node)))
            || map.NextNodes.Any(node => IsPaid(prices.GetResourceUnlock(id, [node])));

        bool IsPaid(ResourceRecord[] cost) => userRecordManager.IsEnoughResource(cost);
    }

    /// <summary>The player owns the vehicle, it has another level to evolve to, and he can pay for it.</summary>
    public bool CheckEnhanceCarWithID(int id)
    {
        if (!userRecordManager.IsVehicleInInventory(id) || userRecordManager.GetVehicleItemByMapID(id) is not { EvoLevel: var level }
            || !evolutions.TryGetValue(id, out var vehicle))
            return false;
        return level < vehicle.EvoLevelCollection.Count - 1 && evolutions.GetItemRecords(id, level) is { } cost && userRecordManager.IsEnoughResource(cost);
    }

    /// <summary>The same for the vehicle that the garage shows.</summary>
    public bool CheckEnhanceCurrentVehicleID() => CheckEnhanceCarWithID(userRecordManager.GetVehicleMapIDAtSlot(GarageSelection.SlotToShow(userRecordManager)));

    /// <summary>The limits of vehicles cannot be broken.</summary>
    public bool CheckLimitBreakCarWithID(int id) => false;

    public bool CheckLimitBreakCurrentVehicleID() => false;

    public bool CheckLimitBreakEquipmentWithMapID(int mapID) => true;
}
