/*
 * Compares what the garage slots of the player's record hold with what his vehicles and his
 * inventory say. Ask looks first for a vehicle in two slots, then goes through the types of items,
 * and last adds up the room that attachments take. It returns the first thing that is wrong, and
 * keeps nothing from one call to the next.
 */
using Drellix.Game.Definitions.Equipment;

namespace Drellix.Rascal.Promises;

/// <summary>What is fitted is owned, has room, and stands in one place alone. A vehicle of the squad remembers just what its slot holds.</summary>
sealed class FittedOnce : APromise
{
    static readonly ItemType[] _types = [ItemType.Drone, ItemType.Mod, ItemType.Attachment];

    public override string? Ask(Career career)
    {
        if (career.Device.IsLoading || career.Device.IsAsking) return null;
        var player = career.Device.Player;
        var slots = career.Device.Get<UserRecord>().Data.Player.Garage;
        if (FindTwice(slots.Select(static slot => slot.VehicleMapID)) is { } twice) return $"vehicle {twice} is in two slots";
        foreach (var type in _types)
        {
            if (FindTwice(slots.SelectMany(slot => Of(slot, type))) is { } item) return $"{type} {item} is fitted in the squad twice";
            if (FindTwice(player.GetVehicles().SelectMany(vehicle => Of(vehicle.Constrain, type))) is { } kept) return $"two vehicles have {type} {kept}";
            foreach (var slot in slots)
            {
                // Sorted, as the vehicle's own are below: 7 3 in the slot matches 3 7 on the
                // vehicle.
                int[] fitted = [.. Of(slot, type).Order()];
                if (!Array.TrueForAll(fitted, id => IsOwned(player, type, id))) return $"{type} {string.Join(' ', fitted)} is fitted, but not all of it owned";
                // A slot whose vehicle is not found has nothing to compare with.
                if (player.GetVehicleItemByMapID(slot.VehicleMapID) is not { Constrain: var own } || fitted.SequenceEqual(Of(own, type).Order())) continue;
                return $"{type} {string.Join(' ', fitted)} is in the slot of a vehicle that has {string.Join(' ', Of(own, type))}";
            }
        }
        var table = career.Device.Get<PlayerAttachmentBlueprint>();
        for (int slot = 0; slot < slots.Length && table.Count > 0; slot++)
        {
            // Ids that lead to no item drop out in OfType and take no room.
            var parts = slots[slot].AttachmentMapIDs.Select(player.GetAttachmentItemByMapID).OfType<UpgradableItem>();
            int size = parts.Sum(part => table[part.ID].GetLevelRecord(part.Level).Slot);
            if (size > player.GetCapacityAtSlot(slot)) return $"slot {slot} holds {size} of {player.GetCapacityAtSlot(slot)}";
        }
        return null;
    }

    /// <summary>
    /// A type without a list gives its single id instead. Negative ids are empty places: 4, -1
    /// gives just 4.
    /// </summary>
    static IEnumerable<int> Of(IFitting fitting, ItemType type) => (fitting.ListOf(type) ?? [fitting.Get(type)]).Where(static id => id >= 0);

    static bool IsOwned(UserRecordManager player, ItemType type, int id) => type switch
    {
        ItemType.Drone => player.IsDroneInInventory(id),
        ItemType.Mod => player.IsModInInventory(id),
        _ => player.IsAttachmentInInventory(id),
    };

    /// <summary>
    /// Skips negative ids itself, as those of vehicles come unfiltered: -1, 5, -1, 5 gives 5, and
    /// two empty slots give null.
    /// </summary>
    static int? FindTwice(IEnumerable<int> ids) =>
        ids.Where(static id => id >= 0).GroupBy(static id => id).FirstOrDefault(static same => same.Count() > 1)?.Key;
}
