namespace Drellix.Game.PlayerData.Managers;

// Whether an attachment goes into a slot, and what those in it give. The slot must hold a vehicle.

public sealed partial class UserRecordManager
{
    [Inject] readonly PlayerAttachmentBlueprint _attachments;

    /// <summary>The room of the slot's vehicle.</summary>
    public int GetCapacityAtSlot(int slot) =>
        GetVehicleItemByID(GetVehicleMapIDAtSlot(slot)) is { } vehicle ? _vehicles[vehicle.ID].GetLevelRecord(vehicle.Level).Capacity : 0;

    public bool CheckCapacityToAddAttachmentAtSlot(int mapID, int slot) =>
        FindNewAttachment(mapID, slot) is { } attachment && GetCapacityAtSlot(slot) >= LevelOf(attachment).Slot + AttachmentsAt(slot).Sum(each => each.Slot);

    /// <summary>True when no other attachment in the slot has the same main perk.</summary>
    public bool CheckSameTypeAttachmentAtSlot(int mapID, int slot)
    {
        if (FindNewAttachment(mapID, slot) is not { } attachment) return false;
        var perk = LevelOf(attachment).GetPerkStatType();
        return AttachmentsAt(slot).All(each => each.GetPerkStatType() != perk);
    }

    /// <summary>The sum of the perks, one value for each kind.</summary>
    public float[] GetPerkAttachmentAtSlot(int slot)
    {
        if (SlotAt(slot) is null) return [];
        var sum = new float[GameServices.GetEnumCount<PerkStatType>()];
        foreach (var attachment in AttachmentsAt(slot))
            for (int i = 0; i < sum.Length; i++) sum[i] += attachment.GetPerks()[i];
        return sum;
    }

    public bool IsWeaponSwappable(int mapID, int newSlot) => GetSlotByWeaponMapID(mapID) < 0 || IsWeaponInInventory(GetWeaponMapIDAtSlot(newSlot));

    UpgradableItem? FindNewAttachment(int mapID, int slot) =>
        SlotAt(slot) is { } target && !target.AttachmentMapIDs.Contains(mapID) ? GetAttachmentItemByMapID(mapID) : null;

    PlayerAttachmentLevelRecord LevelOf(UpgradableItem attachment) => _attachments[attachment.ID].GetLevelRecord(attachment.Level);

    IEnumerable<PlayerAttachmentLevelRecord> AttachmentsAt(int slot) =>
        Garage[slot].AttachmentMapIDs.Select(GetAttachmentItemByMapID).OfType<UpgradableItem>().Select(LevelOf);
}
