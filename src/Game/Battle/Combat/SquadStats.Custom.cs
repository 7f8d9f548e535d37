namespace Drellix.Game.Battle.Combat;

// Missions and try-outs put other vehicles and drones into the slots. StatsChangedSignal brings the garage's back.

public sealed partial class SquadStats
{
    [Inject] readonly StatsBlueprint _rollTable;

    public void CustomVehicleAtSlot(int slot, int idCustom, int levelCustom)
    {
        if (IsSlot(slot) && _vehicleTable.ContainsKey(idCustom)) _vehicles[slot] = Build(_vehicles[slot], idCustom, levelCustom);
    }

    public void CustomMaxLevelVehicleAtSlot(int slot, int idCustom)
    {
        if (_vehicleTable.ContainsKey(idCustom)) CustomVehicleAtSlot(slot, idCustom, _vehicleTable.GetMaxLevelOfVehicle(idCustom));
    }

    /// <summary>With the best rolls that there are, whatever the player's own drone has.</summary>
    public void CustomDroneAtSlot(int slot, int idCustom, int levelCustom)
    {
        if (IsSlot(slot) && _droneTable.ContainsKey(idCustom)) _drones[slot] = Build(_drones[slot], idCustom, levelCustom, _rollTable.GetLastRollValues);
    }

    public void CustomMaxLevelDroneAtSlot(int slot, int idCustom)
    {
        if (_droneTable.TryGetValue(idCustom, out var drone))
            CustomDroneAtSlot(slot, idCustom, drone.DroneLevelCollection.GetAt(drone.DroneLevelCollection.Count - 1).Value.Level);
    }

    /// <summary>Adds what these vehicles give to the one that fights in the slot.</summary>
    public void CalculateCustomPartyBuff(int slot, float[] buffTotalList, int[] useVehicleID)
    {
        foreach (int vehicleID in useVehicleID) AddPartyBuff(buffTotalList, GetVehicleId(slot), vehicleID);
    }

    /// <summary>The total for the vehicle and drone that were put into a slot. Attachments stay at home.</summary>
    /// <param name="buffTotalList">What the squad gives.</param>
    public void CalculateFinalStatCustomAtSlot(int slot, int idVehicle, float[] buffTotalList)
    {
        if (!IsSlot(slot)) return;
        if (_vehicles[slot] is not { } vehicle)
        {
            Totals[slot] = null;
            return;
        }
        var bonuses = GetOwnBonuses(player.GetVehicleItemByID(idVehicle), null);
        AddBuff(bonuses, buffTotalList);
        Totals[slot] = Build(Totals[slot], idVehicle, vehicle, _drones[slot], null, bonuses, GetModBonus(player.GetModMapIDsConstrainOfVehicle(idVehicle)));
    }
}
