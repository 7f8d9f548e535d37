using Drellix.Game.Definitions.Equipment;

namespace Drellix.Rascal.Pasts;

/// <summary>Has hundreds of things of all levels, many of them twice, a full squad and a full waiting room, but little to pay with.</summary>
sealed class Collector : APast
{
    const int Things = 150, People = 300;

    public override void Give(Device device, Random chance)
    {
        var player = device.Player;
        Pay(device, chance, 0, 400);
        foreach (var vehicle in device.Get<PlayerVehicleBlueprint>())
            player.AddVehicleToInventory(vehicle.ID, chance.Next(vehicle.StartingLevel, player.GetVehicleMaxLevel(vehicle.ID) + 1), Why);
        int drones = device.Get<PlayerDroneBlueprint>().Count, attachments = device.Get<PlayerAttachmentBlueprint>().Count;
        for (int i = 0; i < Things; i++)
        {
            player.AddDroneToInventory(chance.Next(drones), chance.Next(5), Why);
            player.AddAttachmentToInventory(chance.Next(attachments), chance.Next(2), Why);
            player.AddModToInventory(chance.Next(12), chance.Next(5), Why);
        }
        for (int slot = 1; slot < UserRecordManager.SlotCount; slot++)
        {
            player.UnlockSlot(slot);
            player.SetVehicleMapIDAtSlot(slot, slot);
        }
        Hire(device, People);
    }
}
