using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class DroneKind(UserRecordManager player, PlayerDroneBlueprint drones) : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Drone;

    public override int FittedAt(int slot) => Player.GetDroneMapIDAtSlot(slot);

    public override List<Data> List(int slot) => Sort(
        Player.GetDrones()
            .Select(drone => new DataEquipment { id = drone.ID, MapID = drone.MapID, slot = Player.GetSlotByDroneMapID(drone.MapID), itemType = Type }), slot);

    public override string? Fit(int mapID, int slot)
    {
        Player.SetDroneMapIDAtSlot(mapID, slot);
        return null;
    }

    public override void Remove(int mapID, int slot) => Player.SetEmptyDroneMapIDAtSlot(slot, true);

    public override ResourceRecord? UpgradeCost(int mapID) =>
        Player.GetDroneItemByMapID(mapID) is { } drone && drone.Level < Player.GetDroneMaxLevel(mapID)
            ? drones[drone.ID].GetLevelRecord(drone.Level).UpgradeCost
            : null;

    public override bool Upgrade(int mapID) => Player.UpgradeDroneByMapID(mapID);
}
