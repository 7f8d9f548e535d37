/*
 * Brings a player to just before several thresholds, so that a single action crosses one. Vehicles
 * are raised first and the cost of the next upgrade is added afterwards, since it depends on the
 * level reached and the raising must not use it up.
 */
using Drellix.Game.Definitions.Equipment;
using Drellix.Game.Definitions.Progression;
using Drellix.Game.Definitions.Tasks;
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Rascal.Pasts;

/// <summary>Is one step away from all that comes next: stars, tasks, a level of the pass. He has just what the step costs, or one coin less.</summary>
sealed class Climber : APast
{
    const int LevelsPerStar = 10, PassLevels = 50;

    public override void Give(Device device, Random chance)
    {
        var player = device.Player;
        var vehicles = device.Get<PlayerVehicleBlueprint>();
        foreach (var row in vehicles)
            if (chance.Next(2) == 0) player.AddVehicleToInventory(row.ID, row.StartingLevel, Why);
        for (int mod = 0; mod < 3; mod++) player.AddModToInventory(mod, 0, Why);
        player.AddDroneToInventory(0, 0, Why);
        player.AddAttachmentToInventory(0, 0, Why);
        // Stops one level below a star. With stars at 2 a vehicle from level 0 passes 9, where
        // stars falls to 1, and halts at 19, where it falls to 0. A refused upgrade ends it
        // earlier.
        foreach (var vehicle in player.GetVehicles())
            for (int stars = chance.Next(1, 4); (vehicle.Level + 1) % LevelsPerStar != 0 || --stars > 0;)
                if (!player.UpgradeVehicleByMapID(vehicle.MapID)) break;
        var first = player.GetVehicleItemByMapID(player.GetVehicleMapIDAtSlot(0))!;
        // Next leaves out its upper bound, so this adds 0, 1 or 2 of each.
        Pay(device, chance, 0, 3);
        player.AddResource(vehicles[first.ID].GetLevelRecord(first.Level).UpgradeCost, Why);
        if (chance.Next(3) == 0) player.MinusCoin(1, Why);
        // One point short of a level from 1 to 49.
        player.AddExpBattlePass(0, device.Get<PlayerBattlePassBlueprint>().GetTotalExpUntilLevel(0, chance.Next(1, PassLevels)) - 1, Why);
        // A task that needs 5 stands at 4, one that needs 1 at 0.
        foreach (var task in device.Get<DailyTaskBlueprint>()) player.UpdateDailyMissionProgress(task.ID, task.MaxProgress - 1, TaskStatus.Doing);
        foreach (var task in device.Get<WeeklyTaskBlueprint>()) player.UpdateWeeklyMissionProgress(task.ID, task.MaxProgress - 1, TaskStatus.Doing);
    }
}
