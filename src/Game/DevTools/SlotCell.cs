/*
 * Writes one squad slot's vehicle, drone, mod and attachments into two labels, reading all of it
 * from the player's record when Show is called. It does not follow later changes, so Show has to
 * be called again after them.
 */
namespace Drellix.Game.DevTools;

/// <summary>Shows a slot of the squad with what is fitted in it, and can be chosen.</summary>
public sealed class SlotCell : Component
{
    [Setting("The slot, from 0.")] public int Slot { get; private set; }
    [Setting] public Toggle Button { get; private set; }
    [Setting] readonly Label _title;
    [Setting] readonly Label _gear;

    public void Show(UserRecordManager player, PlayerVehicleBlueprint vehicles)
    {
        var vehicle = player.GetVehicleItemByID(player.GetVehicleIDAtSlot(Slot));
        bool isUnlocked = player.IsSlotUnlocked(Slot);
        Button.IsOff = !isUnlocked;
        // A vehicle is named even if the slot is locked; "Free" and "Locked" only tell empty slots
        // apart.
        _title.Text = vehicle is not null ? $"{LocalizationManager.GetTranslation(vehicles[vehicle.ID].Name)} {vehicle.Level}" : isUnlocked ? "Free" : "Locked";
        var attachments = player.GetAttachmentMapIDsAtSlot(Slot)!;
        _gear.Text = vehicle is null
            ? ""
            : $"Drone {Name(player.GetDroneMapIDAtSlot(Slot))}   Mod {Name(player.GetModMapIDAtSlot(Slot))}\n"
                + $"Attachments {(attachments.Count == 0 ? "-" : string.Join(", ", attachments))}";
    }

    /// <summary>
    /// A negative ID means that nothing is fitted; 0 is a valid row.
    /// </summary>
    static string Name(int mapID) => mapID < 0 ? "-" : $"{mapID}";
}
