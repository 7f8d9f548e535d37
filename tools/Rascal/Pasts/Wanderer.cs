/*
 * Tosses a coin for each vehicle, drone and attachment, but gives mods 0 to 11 without one. All
 * draws come from one Random in turn, so another order gives other belongings for the same seed.
 */
using Drellix.Game.Definitions.Equipment;

namespace Drellix.Rascal.Pasts;

/// <summary>Has half of what there is, and can pay for much.</summary>
sealed class Wanderer : APast
{
    public override int Share => 30;

    public override void Give(Device device, Random chance)
    {
        var player = device.Player;
        Pay(device, chance, 10, 20_000);
        foreach (var vehicle in device.Get<PlayerVehicleBlueprint>())
            if (chance.Next(2) == 0) player.AddVehicleToInventory(vehicle.ID, vehicle.StartingLevel, Why);
        foreach (var drone in device.Get<PlayerDroneBlueprint>())
            if (chance.Next(2) == 0) player.AddDroneToInventory(drone.ID, 0, Why);
        foreach (var attachment in device.Get<PlayerAttachmentBlueprint>())
            if (chance.Next(2) == 0) player.AddAttachmentToInventory(attachment.ID, 0, Why);
        for (int mod = 0; mod < 12; mod++) player.AddModToInventory(mod, 0, Why);
        // The upper bound is left out: he asks for 0 to 59 people.
        Hire(device, chance.Next(60));
    }
}
