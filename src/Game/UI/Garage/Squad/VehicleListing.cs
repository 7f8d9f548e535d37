using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// The order of the garage's vehicles: the chosen slot's, the rest of the squad, then what else the player owns, the strongest
/// first, and at last what he can still get, the easiest first.
/// </summary>
public sealed class VehicleListing(UserRecordManager player, PlayerVehicleBlueprint vehicles)
{
    const int SlotCount = UserRecordManager.SlotCount;

    public List<Data> Make(int chosenSlot)
    {
        var list = new List<Data>();
        foreach (int slot in Enumerable.Range(0, SlotCount).OrderBy(slot => slot != chosenSlot))
            if (player.GetVehicleIDAtSlot(slot) is >= 0 and var id) Add(list, id, slot, slot == chosenSlot);
        var owned = player.GetVehicles().Select(vehicle => vehicle.ID).Where(id => player.GetSlotByVehicleMapID(id) < 0);
        foreach (int id in owned.Reverse().OrderByDescending(Rank)) Add(list, id, -1, false);
        var missing = Enumerable.Range(0, vehicles.Count).Where(id => !player.IsVehicleInInventory(id));
        foreach (int id in missing.Reverse().OrderBy(Rank)) Add(list, id, -1, false);
        return list;
    }

    /// <summary>Two vehicles first, then the others that the player owns, then the rest; none is chosen.</summary>
    public List<Data> MakeWithFirst(int first, int second)
    {
        var list = new List<Data>();
        int[] wanted = [first, second];
        var owned = player.GetVehicles().Select(static vehicle => vehicle.ID);
        foreach (int id in wanted.Concat(owned).Concat(Enumerable.Range(0, vehicles.Count)).Distinct())
            Add(list, id, player.GetSlotByVehicleMapID(id), false);
        return list;
    }

    int Rank(int id) => GameServices.ConvertLevelToRank(player.GetVehicleItemByID(id)?.Level ?? vehicles[id].StartingLevel);

    void Add(List<Data> list, int id, int slot, bool isChosen)
    {
        if (vehicles[id].Available) list.Add(new DataCar { id = id, MapID = id, slot = slot, isChoose = isChosen });
    }
}
