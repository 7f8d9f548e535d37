/*
 * Finds the drone of a slot and gathers the facts for its card, joining its rolled options and its
 * passive text into one description.
 */
using Drellix.Game.UI.Garage.Enhance;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class DroneKind(UserRecordManager player, PlayerDroneBlueprint drones, EquipmentInfos infos, IconRollStatSO stats) : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Drone;

    public override int FittedAt(int slot) => Player.GetDroneMapIDAtSlot(slot);

    public override ItemFacts Describe(int mapID)
    {
        // The player must own mapID, as the result is used without a null check.
        var drone = Player.GetDroneItemByMapID(mapID)!;
        var row = drones[drone.ID];
        // Unavailable options are left out, and so are those whose index is 0 or below.
        var options = infos.Make(Type)!.GetRollStatData(mapID, isDefault: true, getAllData: true).Where(option => option.isAvailable && option.index > 0)
            .Select(option => $"{LocalizationManager.GetTranslation(stats.GetNameWithID(option.index) ?? "")} <color=good>{option.value}</color>");
        string description = string.Join("   ", options);
        // The passive text gets a line of its own, and only if there is one.
        if (!string.IsNullOrEmpty(row.PassiveDescription)) description += $"\n{LocalizationManager.GetTranslation(row.PassiveDescription)}";
        // The rank counts from 0, so 1 is added to get the stars.
        return new ItemFacts(drone.ID, LocalizationManager.GetTranslation(row.Name), drone.Level,
            GameServices.ConvertLevelToRank(drone.Level) + 1, $"+{Player.GetDroneDPS(mapID):F0}%", description);
    }
}
