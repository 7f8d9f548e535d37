/*
 * Gives a player one of each thing and then raises it as far as the game allows. The order
 * matters: Pay brings the means for the upgrades, and Perfect goes only through what is already in
 * the inventory. Build does the same for the basement, setting ranks and crafted items directly.
 * Chance decides only the amounts and the premium pass.
 */
using Drellix.Game.Battle.Level;
using Drellix.Game.Definitions.Equipment;
using Drellix.Game.Definitions.HomeBase;

namespace Drellix.Rascal.Pasts;

/// <summary>Has everything, and all of it as good as it gets: there is nothing left to buy.</summary>
sealed class Champion : APast
{
    const int Passives = 5, PassExp = 100_000;

    public override void Give(Device device, Random chance)
    {
        var player = device.Player;
        Pay(device, chance, 10_000, 10_000_000);
        // The limit is asked again before each level, so it may grow while levels are being won;
        // the level equal to it is not won.
        for (int level = 0; level < player.GetMaxReachedLevel(); level++)
            for (var difficulty = LevelDifficulty.Normal; difficulty <= LevelDifficulty.Hard; difficulty++) player.CompleteLevel(level, difficulty, 111);
        foreach (var vehicle in device.Get<PlayerVehicleBlueprint>()) player.AddVehicleToInventory(vehicle.ID, vehicle.StartingLevel, Why);
        foreach (var drone in device.Get<PlayerDroneBlueprint>()) player.AddDroneToInventory(drone.ID, 0, Why);
        foreach (var attachment in device.Get<PlayerAttachmentBlueprint>()) player.AddAttachmentToInventory(attachment.ID, 0, Why);
        // Mods come from a fixed range and not from a table, so a mod with a higher number is not
        // given by itself.
        for (int mod = 0; mod < 12; mod++) player.AddModToInventory(mod, 0, Why);
        // Slot 0 is left out; Climber, too, finds a vehicle there without unlocking it.
        for (int slot = 1; slot < UserRecordManager.SlotCount; slot++) player.UnlockSlot(slot);
        Perfect(player);
        Build(device);
        player.AddExpBattlePass(0, PassExp, Why);
        if (chance.Next(2) == 0) player.UpgradePremiumBattlePass(0);
    }

    static void Perfect(UserRecordManager player)
    {
        foreach (var vehicle in player.GetVehicles())
        {
            // The upgrade happens in the condition, and the first refusal ends the loop, whatever
            // its reason. Levels go by MapID, passives and nodes by ID.
            while (player.UpgradeVehicleByMapID(vehicle.MapID)) { }
            for (int passive = 0; passive < Passives; passive++)
                while (player.UpgradePassiveOfVehicle(vehicle.ID, passive)) { }
            // Unlocking is the condition: if nodes 0 and 1 open and 2 is refused, the first two
            // are upgraded and no later one is tried.
            for (int node = 0; player.UnlockNodeVehicle(vehicle.ID, node); node++)
                while (player.UpgradeNodeVehicle(vehicle.ID, node)) { }
        }
        foreach (var drone in player.GetDrones())
            while (player.UpgradeDroneByMapID(drone.MapID)) { }
        // The skill is tried only when the plain upgrade is refused; after a success the plain one
        // gets its turn again, until both refuse.
        foreach (var mod in player.GetMods())
            while (player.UpgradeModByMapID(mod.MapID) || player.UpgradeSkillModByMapID(mod.MapID)) { }
        foreach (var attachment in player.GetAttachments()) player.UpgradeAttachmentByMapID(attachment.MapID);
    }

    static void Build(Device device)
    {
        var basement = device.Get<BasementRecordManager>();
        for (var type = FacilityType.Barrack; type <= FacilityType.ServiceCenter; type++) basement.UpRankFacility(type, basement.GetMaxRankFacility(type));
        foreach (var row in device.Get<SupplementItemBlueprint>())
        {
            // The numbers in the table have to match the values of FacilityType.
            var facility = (FacilityType)row.FacilityID;
            basement.UnlockSupplement(basement.CreateNewSupplementItemRecord(row, facility), facility);
        }
        foreach (var tree in device.Get<CraftItemBlueprint>())
            foreach (var node in tree.CraftItemNodeCollection) basement.SetStateToCraftItem(basement.GetCraftItemRecord(node).ID, CraftItemState.CRAFTED);
        Hire(device, 200);
    }
}
