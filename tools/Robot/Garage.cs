using Drellix.Game.DevTools;
using Drellix.Game.PlayerData.Managers;
using Drellix.Game.PlayerData.Records;

namespace Drellix.Robot;

/// <summary>Gives a player the squad that the balance plans. He has learnt all that levels teach.</summary>
static class Garage
{
    const string Why = "robot";
    const int StepsOfNode = 5;

    /// <param name="leader">The vehicle that leads; null for the first of the game.</param>
    /// <param name="weaponMod">Its row in the table.</param>
    public static void Fit(UserRecordManager player, SquadVehicle[] squad, int? leader, int weaponMod)
    {
        LevelTutorials.Skip(player);
        for (int slot = 0; slot < squad.Length; slot++)
        {
            // The plan counts with the first vehicle in each slot; the game takes one of each kind.
            int vehicle = slot == 0 ? leader ?? 0 : slot <= leader ? slot - 1 : slot;
            if (!player.IsVehicleInInventory(vehicle)) player.AddVehicleToInventory(vehicle, 0, Why);
            while (!player.IsSlotUnlocked(slot) && player.UnlockSlot(slot))
            {
            }
            player.SetVehicleMapIDAtSlot(vehicle, slot);
            Raise(player.GetVehicleItemByID(vehicle)!, squad[slot]);
            if (squad[slot][Step.Drone] is >= 0 and var drone) player.SetDroneMapIDAtSlot(player.AddDroneToInventory(0, drone, Why), slot);
            if (squad[slot][Step.Mod] is >= 0 and var mod) player.AddModMapIDAtSlot(player.AddModToInventory(weaponMod, mod, Why), slot);
        }
        if (leader is { } chosen) player.AddPassivesOnAddVehicle(chosen, squad[0].Level);
        player.RefreshSlots();
    }

    static void Raise(ConstrainUpgradableItem vehicle, SquadVehicle planned)
    {
        vehicle.Level = planned.Level;
        for (int step = 0; step < planned[Step.Tuning]; step++)
        {
            if (step % StepsOfNode == 0) vehicle.AddNode(step / StepsOfNode);
            else vehicle.UpgradeNode(step / StepsOfNode, StepsOfNode);
        }
    }
}
