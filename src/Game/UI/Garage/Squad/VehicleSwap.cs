/*
 * Puts a vehicle into a slot of the squad and moves equipment along with it. Put reads what both
 * vehicles carry, then sets the vehicle, clears the slots concerned and fits everything anew.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Moves vehicles within the squad. Each takes its own equipment along.</summary>
public sealed class VehicleSwap(UserRecordManager player)
{
    /// <param name="source">The slot that held the vehicle; -1 for none.</param>
    public void Put(int vehicle, int slot, int source)
    {
        if (source == slot) return;
        int replaced = player.GetVehicleMapIDAtSlot(slot);
        player.RefreshConstrains();
        // Must be read before Clear empties the slots. If vehicle 5 goes from slot 2 to slot 0,
        // where 3 stood, 5's equipment ends up in slot 0 and 3's in slot 2.
        var (incoming, outgoing) = (Equipment.Of(player, vehicle), Equipment.Of(player, replaced));
        player.SetVehicleMapIDAtSlot(vehicle, slot);
        Clear(slot);
        if (source >= 0) Clear(source);
        Fit(incoming, slot);
        // If the new vehicle came from outside the squad, the replaced one's equipment is fitted
        // nowhere.
        if (source >= 0 && replaced >= 0) Fit(outgoing, source);
        player.RefreshConstrains();
        player.RefreshSlots();
    }

    void Clear(int slot)
    {
        player.SetEmptyDroneMapIDAtSlot(slot, false);
        player.SetEmptyModMapIDsAtSlot(slot, false);
        player.SetEmptyAttachmentMapIDsAtSlot(slot, true);
    }

    void Fit(Equipment equipment, int slot)
    {
        // A negative ID means that the vehicle carries none.
        if (equipment.Drone >= 0) player.SetDroneMapIDAtSlot(equipment.Drone, slot);
        if (equipment.Mod >= 0) player.AddModMapIDAtSlot(equipment.Mod, slot);
        foreach (int attachment in equipment.Attachments) player.AddAttachmentMapIDAtSlot(attachment, slot);
    }

    readonly record struct Equipment(int Drone, int Mod, int[] Attachments)
    {
        public static Equipment Of(UserRecordManager player, int vehicle) => new(
            player.GetDroneMapIDConstrainOfVehicle(vehicle), player.GetModMapIDConstrainOfVehicle(vehicle),
            [.. player.GetAttachmentMapIDsConstrainOfVehicle(vehicle) ?? []]);
    }
}
