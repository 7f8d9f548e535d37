namespace Drellix.Game.UI.Garage;

/// <summary>What the player has chosen in the garage. All its screens read it.</summary>
public sealed class GarageSelection
{
    const int SlotCount = UserRecordManager.SlotCount;

    /// <summary>The chosen slot of the squad, from 0.</summary>
    public int CurrentSlot { get; set; }

    /// <summary>The vehicle that the garage shows, perhaps one that the player only looks at; -1 for none.</summary>
    public int VehicleID { get; set; } = -1;

    public static GarageSelection Current => World.Current.Part<GarageSelection>();

    /// <summary>The chosen slot, or the first one with a vehicle; -1 when there is none.</summary>
    public static int SlotToShow(UserRecordManager player)
    {
        int chosen = Current.CurrentSlot;
        if (player.GetVehicleMapIDAtSlot(chosen) >= 0) return chosen;
        for (int slot = 0; slot < SlotCount; slot++)
            if (player.GetVehicleMapIDAtSlot(slot) >= 0) return slot;
        return -1;
    }
}
